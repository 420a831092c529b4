import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isFinalRefusal } from 'src/shared/api/isRefusal';
import { useMount } from 'src/shared/hooks/useMount';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { navigate } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { isConfigSuccess } from 'src/shared/store/config/configSelectors';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { ErrorFace } from 'src/shared/ui/StateFace';
import { useTrivia } from '../hooks/useTrivia';
import { useTriviaNavigation } from '../hooks/useTriviaNavigation';
import { useTriviaOpen } from '../hooks/useTriviaOpen';
import { enterPromotedPool, getIsPoolOutdated, getPromotedId, readPromotion } from '../store/promotedPool';
import { getIsRoundOver } from '../store/triviaSelectors';

/** The configuration tells which pool is promoted. Without a network it never comes. */
const LONGEST_WAIT = 3000;
/** The longest wait while an earlier configuration is at hand. */
const SHORT_WAIT = 1000;
/** The screens of a round that is being played. */
const ROUND = ['Loading', 'Quiz'];

/** The way in: to the pool while there is something to do in it, into a round that still runs, else to the result. */
export function TriviaRoot({ route }: ScreenProps<'TriviaRoot'>) {
  const store = useAppStore();
  const { pool, isAbleToStart, isGameEnded, isPrizeAvailable, gotPrize, catchUp } = useTrivia();
  const { replace, goBack } = useTriviaNavigation();
  const hasSomethingToDo = isAbleToStart || isPrizeAvailable;
  const [isRead, setRead] = useState(false);
  const [isPromotionRead, setPromotionRead] = useState(false);
  const [hasWaited, setWaited] = useState(false);
  const [isRetrying, setRetrying] = useState(false);
  const [isRoundUnread, setRoundUnread] = useState(false);
  const hasConfig = useAppSelector(isConfigSuccess);
  const isInRound = useIsInRound();
  const mayRead = !isInRound && ((hasConfig && isPromotionRead) || hasWaited);
  useTriviaOpen();
  useWayHome(route.params?.isFromHome);
  useMount(() => {
    if (isInRound) goBack();
  });
  useMount(() => void readPromotion(store).finally(() => setPromotionRead(true)));
  useTimeout(() => setWaited(true), hasConfig ? SHORT_WAIT : LONGEST_WAIT);

  const read = useEffectEvent(async () => {
    // A link may come before any pool, or while the last one is still stored, and a prize after the last read.
    const isOpen = pool !== undefined && (isPrizeAvailable ? !gotPrize : isAbleToStart && !isGameEnded);
    if (!isOpen || getIsPoolOutdated(store.getState())) await enterPromotedPool(store);
    setRead(true);
  });
  useEffect(() => {
    if (mayRead) void read();
  }, [mayRead]);

  const isPromoted = useAppSelector(getPromotedId) !== undefined;
  const hasPool = pool !== undefined;
  /** The server judges whether there is time left. */
  const resumeRound = async () => {
    try {
      const index = await catchUp();
      setRoundUnread(false);
      if (index === undefined) replace('Summary');
      else replace('Loading', { index });
    } catch (error) {
      // The server may close the round in between.
      const isClosed = isFinalRefusal(error);
      setRoundUnread(!isClosed);
      if (isClosed) replace('Summary');
    }
  };
  const enter = useEffectEvent(() => {
    if (!hasPool) return isPromoted || goBack();
    if (hasSomethingToDo) replace('Trivia');
    else if (getIsRoundOver(store.getState())) replace('Summary');
    else void resumeRound();
  });
  useEffect(() => {
    if (isRead) enter();
  }, [isRead, hasPool, isPromoted]);

  const retry = async () => {
    setRetrying(true);
    await (hasPool ? resumeRound() : enterPromotedPool(store));
    setRetrying(false);
  };

  // It stays until the next screen has come over it.
  if (!isRead || (hasPool ? !isRoundUnread : !isPromoted)) return <Loading style={styles.loading} />;
  return (
    <>
      <NavigationBar leftButtonType={LeftButtonType.CLOSE} onLeftButtonPress={goBack} />
      <ErrorFace onRetry={retry} isRetrying={isRetrying} />
    </>
  );
}

/** A link may come during a round. Its question is still open beneath this screen, and its time runs. */
function useIsInRound(): boolean {
  const { getState } = useNavigation();
  const [isInRound] = useState(() => getState()?.routes.some(({ name }) => ROUND.includes(name)) ?? false);
  return isInRound;
}

/** Whoever closes trivia is back on the home screen, if that is where it was opened. */
function useWayHome(isFromHome = false) {
  const trivia = useNavigation().getParent<StackNavigationProp<ParamListBase>>();
  useMount(() => {
    if (!isFromHome) return;
    // The listener goes with the route of the whole stack, which outlives this screen.
    trivia?.addListener('beforeRemove', ({ data: { action } }) => {
      // A link that closes trivia leads elsewhere.
      if (['POP', 'GO_BACK'].includes(action.type)) queueMicrotask(() => navigate('Home'));
    });
  });
}

const styles = StyleSheet.create({ loading: { flex: 1 } });
