import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, {
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavBarInset } from 'libs/design-kit/NavigationBar/navBarHeight';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { useIsMounted } from 'src/shared/hooks/useIsMounted';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { useAppStore } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { Background } from '../components/Backdrop/Background';
import { DynamicPattern } from '../components/Backdrop/DynamicPattern';
import { CARD_AFTER, MOVE, SPREAD_FOR } from '../components/Backdrop/timing';
import { Action } from '../components/Trivia/Action';
import { ClaimSuccessBottomsSheet } from '../components/Trivia/BottomSheet';
import { Card } from '../components/Trivia/Card';
import { WinnerCard } from '../components/Trivia/Card/WinnerCard';
import { event } from '../events';
import { useRedrawAtMoments } from '../hooks/useRedrawAtMoments';
import { useTrivia } from '../hooks/useTrivia';
import { useTriviaNavigation } from '../hooks/useTriviaNavigation';
import { useTriviaOpen } from '../hooks/useTriviaOpen';
import { getHasPrize } from '../store/triviaSelectors';

const messages = {
  cantClaim: { id: 'Trivia.screens.Trivia.messages.cantClaim', defaultMessage: 'Can’t claim the prize' },
};

const BELOW_SCREEN = -150;
const PANEL_AFTER = 3000;

/** The pool with what can be done in it, or a winner's prize. */
export function Trivia() {
  const { goBack } = useTriviaNavigation();
  const { bottom } = useSafeAreaInsets();
  const barInset = useNavBarInset();
  const { isGameStarted, isPrizeAvailable, gotPrize, refresh } = useTrivia();
  const { claim, isClaiming, isClaimed } = useClaim();
  const card = useCardFade(isGameStarted);
  const panelPlace = useSharedValue(BELOW_SCREEN);
  useTriviaOpen();
  useRedrawAtMoments();

  useScreenTransitionEffect({ onFocus: () => void refresh().catch(() => undefined) });

  useEffect(() => {
    if (gotPrize) panelPlace.set(withTiming(BELOW_SCREEN, MOVE));
    else if (isPrizeAvailable) panelPlace.set(withDelay(PANEL_AFTER, withTiming(0, MOVE)));
  }, [gotPrize, isPrizeAvailable, panelPlace]);

  return (
    <View style={styles.screen}>
      <Background />
      <DynamicPattern isGameStarted={isGameStarted} />
      <Animated.View style={[styles.content, card]}>
        <ScrollView
          contentContainerStyle={[
            styles.card,
            { paddingTop: barInset, paddingBottom: isPrizeAvailable ? rem(16) : bottom + rem(8) },
          ]}
        >
          {isPrizeAvailable ? (
            <Animated.View entering={FadeIn}>
              <WinnerCard isClaimed={gotPrize} />
            </Animated.View>
          ) : (
            <Card />
          )}
        </ScrollView>
      </Animated.View>
      {isPrizeAvailable && <Action isLoading={isClaiming} onSwipe={claim} marginBottom={panelPlace} />}
      <View style={styles.bar}>
        <NavigationBar leftButtonType={LeftButtonType.CLOSE} onLeftButtonPress={goBack} />
      </View>
      {isClaimed && <ClaimSuccessBottomsSheet />}
    </View>
  );
}

/** The card comes when the pictures have made room for it. They need that room once more when the pool opens. */
function useCardFade(isGameStarted: boolean) {
  const opacity = useSharedValue(0);
  const [wasStarted] = useState(isGameStarted);
  useScreenTransitionEffect({
    onTransitionEnd: () => opacity.set(withDelay(CARD_AFTER, withTiming(1, MOVE))),
  });
  const opensNow = isGameStarted && !wasStarted;
  useEffect(() => {
    if (!opensNow) return;
    opacity.set(
      withSequence(withTiming(0, MOVE), withDelay(SPREAD_FOR + MOVE.duration, withTiming(1, MOVE))),
    );
  }, [opacity, opensNow]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

function useClaim() {
  const intl = useIntl();
  const toast = useToast();
  const store = useAppStore();
  const isMounted = useIsMounted();
  const { pool, claim: claimPrize, refresh } = useTrivia();
  const [isClaiming, setClaiming] = useState(false);
  const [isClaimed, setClaimed] = useState(false);

  const tellFailure = (error: unknown) => {
    triggerHaptic('notificationError');
    toast.show(
      ToastFabric.notification(intl.formatMessage(messages.cantClaim), getErrorMessage(error, intl), {
        eventType: NotificationEventType.FAILURE,
      }),
    );
  };

  const claim = async () => {
    triggerHaptic('impactMedium');
    setClaiming(true);
    let failure: unknown;
    try {
      await claimPrize();
    } catch (error) {
      // The answer may have been lost, and not the prize.
      await refresh().catch(() => undefined);
      if (!getHasPrize(store.getState())) failure = error;
    }
    setClaiming(false);
    if (!isMounted.current) return;
    if (failure !== undefined) return tellFailure(failure);
    analytics.trackEvent(event.CLAIM_WINNINGS_END_ROUND, { pool_id: pool?.id });
    setClaimed(true);
    triggerHaptic('notificationSuccess');
  };

  return { claim, isClaiming, isClaimed };
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
  card: { flexGrow: 1, justifyContent: 'flex-end' },
  bar: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'box-none' },
});
