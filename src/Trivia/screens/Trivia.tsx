import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavBarInset } from 'libs/design-kit/NavigationBar/navBarHeight';
import { triggerHaptic } from 'platform/haptics';
import { SwitchingView } from 'platform/switchingView';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { showUnknownOutcome } from 'src/shared/errors/handleError';
import { useIsMounted } from 'src/shared/hooks/useIsMounted';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { Background } from '../components/Backdrop/Background';
import { DynamicPattern, LEAST_TITLE_ROOM } from '../components/Backdrop/DynamicPattern';
import { CARD_AFTER, MOVE, SPREAD_FOR } from '../components/Backdrop/timing';
import { ACTION_HEIGHT, Action } from '../components/Trivia/Action';
import { ClaimSuccessBottomsSheet } from '../components/Trivia/BottomSheet';
import { Card } from '../components/Trivia/Card';
import { WinnerCard } from '../components/Trivia/Card/WinnerCard';
import { event } from '../events';
import { useRedrawAtMoments } from '../hooks/useRedrawAtMoments';
import { useTrivia } from '../hooks/useTrivia';
import { useTriviaNavigation } from '../hooks/useTriviaNavigation';
import { useTriviaOpen } from '../hooks/useTriviaOpen';

const messages = {
  cantClaim: { id: 'Trivia.screens.Trivia.messages.cantClaim', defaultMessage: 'Can’t claim the prize' },
};

/** The pool with what can be done in it, or a winner's prize. */
export function Trivia() {
  const { goBack } = useTriviaNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const barInset = useNavBarInset();
  const { isGameStarted, isPrizeAvailable, gotPrize, refresh } = useTrivia();
  const { claim, isClaiming, isClaimed } = useClaim();
  const [cardPlace, onCardLayout] = useOnLayout();
  const { isCardShown, isCardSeen } = useCardPresence(isGameStarted);
  useTriviaOpen();
  useRedrawAtMoments();

  useScreenTransitionEffect({ onFocus: () => void refresh().catch(() => undefined) });

  return (
    <View style={styles.screen}>
      <Background />
      <DynamicPattern isGameStarted={isGameStarted} cardTop={cardPlace.y} />
      <SwitchingView
        isOn={isCardShown}
        off={{ opacity: 0 }}
        onTime={MOVE.duration}
        isGoneWhenOff
        style={styles.content}
      >
        <ScrollView
          contentContainerStyle={[
            styles.card,
            {
              paddingTop: Math.max(barInset, top + LEAST_TITLE_ROOM),
              paddingBottom: bottom + (isPrizeAvailable ? ACTION_HEIGHT + rem(16) : rem(8)),
            },
          ]}
        >
          <View onLayout={onCardLayout} style={!isCardSeen && styles.coming}>
            {isPrizeAvailable ? (
              <Animated.View entering={FadeIn}>
                <WinnerCard isClaimed={gotPrize} />
              </Animated.View>
            ) : (
              <Card />
            )}
          </View>
        </ScrollView>
      </SwitchingView>
      {isPrizeAvailable && !gotPrize && <Action isLoading={isClaiming} onSwipe={claim} />}
      <View style={styles.bar}>
        <NavigationBar leftButtonType={LeftButtonType.CLOSE} onLeftButtonPress={goBack} />
      </View>
      {isClaimed && <ClaimSuccessBottomsSheet />}
    </View>
  );
}

/** The card comes when the pictures have made room for it. They need that room once more when the pool opens. */
function useCardPresence(isGameStarted: boolean) {
  const isShown = useSharedValue(false);
  const [isSeen, setSeen] = useState(false);
  const [showsAfter, setShowsAfter] = useState<number>();
  const [wasStarted] = useState(isGameStarted);
  const opensNow = isGameStarted && !wasStarted;
  useScreenTransitionEffect({ onTransitionEnd: () => setShowsAfter(CARD_AFTER) });
  useEffect(() => {
    if (!opensNow) return;
    isShown.set(false);
    setSeen(false);
    setShowsAfter(SPREAD_FOR + 2 * MOVE.duration);
  }, [isShown, opensNow]);
  useTimeout(() => isShown.set(true), showsAfter);
  // A tap on the pictures must not start a round on a card that has only begun to show.
  useTimeout(() => setSeen(true), showsAfter && showsAfter + MOVE.duration);
  return { isCardShown: isShown, isCardSeen: isSeen };
}

function useClaim() {
  const intl = useIntl();
  const toast = useToast();
  const isMounted = useIsMounted();
  const { pool, claim: claimPrize } = useTrivia();
  const [isClaiming, setClaiming] = useState(false);
  const [isClaimed, setClaimed] = useState(false);

  const tellFailure = (error: unknown) => {
    triggerHaptic('notificationError');
    if (isUnknownOutcome(error)) return showUnknownOutcome(intl, toast);
    toast.show(
      ToastFabric.notification(intl.formatMessage(messages.cantClaim), getErrorMessage(error, intl), {
        eventType: NotificationEventType.FAILURE,
      }),
    );
  };

  const claim = async () => {
    triggerHaptic('impactMedium');
    setClaiming(true);
    try {
      await claimPrize();
      if (!isMounted.current) return;
      analytics.trackEvent(event.CLAIM_WINNINGS_END_ROUND, { pool_id: pool?.id });
      setClaimed(true);
      triggerHaptic('notificationSuccess');
    } catch (error) {
      if (isMounted.current) tellFailure(error);
    } finally {
      setClaiming(false);
    }
  };

  return { claim, isClaiming, isClaimed };
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
  coming: { pointerEvents: 'none' },
  card: { flexGrow: 1, justifyContent: 'flex-end' },
  bar: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'box-none' },
});
