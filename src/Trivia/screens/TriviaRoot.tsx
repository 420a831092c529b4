import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { isConfigSuccess } from 'src/shared/store/config/configSelectors';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { useTrivia } from '../hooks/useTrivia';
import { useTriviaNavigation } from '../hooks/useTriviaNavigation';
import { useTriviaOpen } from '../hooks/useTriviaOpen';
import { enterPromotedPool } from '../store/promotedPool';

/** The configuration tells which pool is promoted. Without a network it never comes. */
const LONGEST_WAIT = 3000;

/** The way in: to the pool while there is something to do in it, else to the result. */
export function TriviaRoot() {
  const store = useAppStore();
  const { pool, isAbleToStart, isGameEnded, isPrizeAvailable, gotPrize } = useTrivia();
  const { replace, goBack } = useTriviaNavigation();
  const hasSomethingToDo = isAbleToStart || isPrizeAvailable;
  // A link may come before any pool, or while the last one is still stored, and a prize after the last read.
  const [isRead, setRead] = useState(
    pool !== undefined && (isPrizeAvailable ? !gotPrize : isAbleToStart && !isGameEnded),
  );
  const [hasWaited, setWaited] = useState(false);
  const mayRead = useAppSelector(isConfigSuccess) || hasWaited;
  useTriviaOpen();
  useTimeout(() => setWaited(true), mayRead ? undefined : LONGEST_WAIT);

  useEffect(() => {
    if (!isRead && mayRead) void enterPromotedPool(store).finally(() => setRead(true));
  }, [isRead, mayRead, store]);

  const enter = useEffectEvent(() => {
    if (!pool) goBack();
    else replace(hasSomethingToDo ? 'Trivia' : 'Summary');
  });
  useEffect(() => {
    if (isRead) enter();
  }, [isRead]);

  return isRead ? null : <Loading style={styles.loading} />;
}

const styles = StyleSheet.create({ loading: { flex: 1 } });
