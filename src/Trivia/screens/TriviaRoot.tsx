import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppStore } from 'src/shared/store/hooks';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { useTrivia } from '../hooks/useTrivia';
import { useTriviaNavigation } from '../hooks/useTriviaNavigation';
import { useTriviaOpen } from '../hooks/useTriviaOpen';
import { readPromotedPool } from '../store/promotedPool';

/** The way in: to the pool while there is something to do in it, else to the result. */
export function TriviaRoot() {
  const store = useAppStore();
  const { pool, isAbleToStart, isPrizeAvailable } = useTrivia();
  const { replace, goBack } = useTriviaNavigation();
  const hasSomethingToDo = isAbleToStart || isPrizeAvailable;
  const [isRead, setRead] = useState(pool !== undefined && hasSomethingToDo);
  useTriviaOpen();

  // A link may come before any pool, and a prize after the last read.
  useMount(() => {
    if (!isRead) void readPromotedPool(store).finally(() => setRead(true));
  });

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
