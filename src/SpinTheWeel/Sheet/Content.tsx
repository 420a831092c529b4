/*
 * Runs the open wheel sheet: it spins, shows what was won, claims it and closes. The prize comes
 * from useSpinTheWheel, the wheel's motion from useSpin, and whether there is anything to draw yet
 * from useWheelReading. The parent owns isClaiming and onClose, so a claim is reported upwards
 * while it runs, and ends by closing the sheet whether it succeeded or not. The close button goes
 * through leave, which may put a popup first; that popup can claim, spin or leave with the same
 * functions as the sheet.
 */
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { clipped } from 'platform/clipping';
import { LinearGradient } from 'platform/gradient';
import { triggerHaptic } from 'platform/haptics';
import { useShowClaimAll } from 'src/ClaimAll/hooks/useShowClaimAll';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { handleError } from 'src/shared/errors/handleError';
import { useLottieAnimationRef } from 'src/shared/hooks/useLottieAnimationRef';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { useAppStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { general } from 'src/shared/testIds';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { CasinoWheel, SpinState } from 'src/shared/ui/CasinoWheel/CasinoWheel';
import { Collapsable } from 'src/shared/ui/Collapsable';
import { LinkChunk } from 'src/shared/ui/LinkChunk';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { RightButtonType } from 'src/shared/ui/NavigationBar/types';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { UnreadPage } from 'src/shared/ui/Unread';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { ErrorTypes, getNearErrorType } from 'src/utils/nearErrorHelpers';
import { spinEvent } from '../events';
import { useSpin } from '../hooks/useSpin';
import { useSpinTheWheel } from '../hooks/useSpinTheWheel';
import { useWheelReading } from '../hooks/useWheelReading';
import { claimPrize } from '../store/wheelOperations';
import { ActionRoziv } from './ActionRoziv';
import { ActionSteps } from './ActionSteps';
import { Header } from './Header';
import { Popup } from './Popup';
import { Spins } from './Spins';

const messages = {
  title: { id: 'SpinTheWeel.Sheet.Content.title', defaultMessage: 'Spin and Win!' },
  error: {
    id: 'SpinTheWeel.Sheet.Content.error',
    defaultMessage:
      'We could not process your request. Make sure you have an active internet connection and try again',
  },
  redeemMessage: {
    id: 'SpinTheWeel.Sheet.Content.redeemMessage',
    defaultMessage: 'Nice! You won some $ROZIV. Claim it here ➡️',
  },
};

interface Props {
  /** The sheet is open, and not on its way out. */
  isFocused: boolean;
  isClaiming: boolean;
  setClaiming: (isClaiming: boolean) => void;
  onClose: () => void;
}

export function Content({ isFocused, isClaiming, setClaiming, onClose }: Props) {
  const intl = useIntl();
  const toast = useToast();
  // The store itself is needed, and not just dispatch, because the claim also watches its session.
  const store = useAppStore();
  const { lackOfNearFaqLink } = useInternalLinks();
  const { showClaimAll } = useShowClaimAll();
  const { isStepsReward, sections, section, canMakeASpin, hasClaimedReward } = useSpinTheWheel();
  const reading = useWheelReading();
  const confetti = useLottieAnimationRef(false);
  const popup = useRef<PopupHandle>(null);
  const inset = useTabBarInset();
  /** Every claim ends with the sheet, which slides out as it was. */
  const [hasBegunClaim, setBegunClaim] = useState(false);

  const { state, isAdLoading, spin, stop } = useSpin(isFocused, {
    // A spin that won nothing, or has no value, ends without haptics. Confetti is kept for a
    // superprize.
    onSpun(won) {
      if (!won?.value) return;
      triggerHaptic('notificationSuccess');
      if (won.isSuperprize) confetti.play();
    },
    // Without an ad the sheet stays open for another try, whereas a failed spin closes it.
    onNoAd: () => toast.show(ToastFabric.error(intl.formatMessage(messages.error))),
    onFailed(error) {
      toast.show(ToastFabric.error(getErrorMessage(error, intl)));
      onClose();
    },
  });
  const isSpinning = state === SpinState.spinning;

  // The callback opens the help page only when a link is set and the error is a lack of NEAR; for
  // other errors it does nothing.
  const showFailure = (error: unknown) =>
    handleError(intl, toast, intl.formatMessage(messages.error), 'spin2win', LinkChunk, error, () => {
      if (lackOfNearFaqLink && getNearErrorType(error) === ErrorTypes.NotEnoughNear)
        void openUrl(lackOfNearFaqLink);
    });

  // Claims the prize for both the card's button and the popup. The claim must throw when it fails,
  // since the success toast follows straight after the await.
  const claim = async () => {
    // The popup can call this too, so a disabled button on the card isn't enough to keep a second
    // claim from starting.
    if (isClaiming) return;
    stop();
    analytics.trackEvent(spinEvent.CLAIM_CLICKED, { prize: section?.value });
    setClaiming(true);
    // Set before the request, so that the prize stays in place when the store marks it as claimed.
    setBegunClaim(true);
    // Taken before the await, to tell afterwards whether the same session is still on.
    const session = watchSession(store);
    try {
      await store.dispatch(claimPrize());
      // If the user has logged out meanwhile, the outcome isn't announced to whoever is there now.
      // The same check guards the failure below.
      if (!session.isCurrent()) return;
      triggerHaptic('notificationSuccess');
      const notice = ToastFabric.notification(undefined, intl.formatMessage(messages.redeemMessage));
      toast.show({ ...notice, onPress: showClaimAll });
    } catch (error) {
      if (!session.isCurrent()) return;
      triggerHaptic('notificationError');
      showFailure(error);
    } finally {
      // Runs after the early returns as well, so isClaiming can't stay true and the sheet closes
      // in every case.
      setClaiming(false);
      onClose();
    }
  };

  const leave = () => {
    // Nothing holds the user back while the wheel is unread or an ad is loading, nor after a claim
    // or a spin that won 0. Before a spin there may be no section: undefined isn't 0, so the popup
    // is presented then, as it is for an unclaimed prize.
    const hasNothingToSay = !reading.isKnown || isAdLoading || hasClaimedReward || section?.value === 0;
    if (hasNothingToSay) onClose();
    else popup.current?.present();
  };

  // A section worth 0 is no prize. For one worth 50, this is true before the claim and stays true
  // after it through hasBegunClaim; in a sheet opened later, with the reward already claimed, it
  // is false and the card is left out.
  const hasPrize = section !== undefined && section.value > 0 && (hasBegunClaim || !hasClaimedReward);
  const Action = isStepsReward ? ActionSteps : ActionRoziv;
  // The close button is taken away during a claim, so the sheet isn't left from there halfway. The
  // wheel is disabled then too, and while it spins. The card gets isClaiming or hasClaimedReward,
  // which locks its button in the moment between the end of the claim and the end of the sheet.
  return (
    <View style={{ paddingBottom: inset / 2 }}>
      <NavigationBar
        ignoreSafeArea
        title={intl.formatMessage(messages.title)}
        rightButtonType={isClaiming ? undefined : RightButtonType.CLOSE}
        onRightButtonPress={leave}
        rightButtonTestId={general.spinCloseButton}
      />
      {reading.isKnown ? (
        <>
          <View style={styles.column}>
            <Header />
            <Spins />
          </View>
          <Collapsable expanded={hasPrize}>
            <View style={styles.prize}>
              {hasPrize && (
                <Action
                  amount={section.value}
                  isClaiming={isClaiming || hasClaimedReward}
                  onClaim={() => void claim()}
                />
              )}
            </View>
          </Collapsable>
          <CasinoWheel
            sections={sections}
            section={section}
            state={state}
            disabled={!canMakeASpin || isSpinning || isClaiming}
            onPress={spin}
          />
        </>
      ) : (
        <UnreadPage reading={reading} style={styles.unread} />
      )}
      <LinearGradient
        colors={['rgba(10, 5, 28, 0)', 'rgba(14, 10, 54, 0.8)']}
        style={[styles.fade, { height: inset }]}
      />
      <View style={styles.confetti}>
        <Animation
          ref={confetti.setRef}
          source={lazyAnimations.confettiOverlay}
          style={styles.confettiSheet}
        />
      </View>
      <PopupPresenter
        ref={popup}
        component={Popup}
        forwardProps={{ onLeave: onClose, onClaim: () => void claim(), onSpin: spin }}
      />
    </View>
  );
}

/**
 * The fade and the confetti lie over the content, so both let touches through; otherwise they
 * would block the wheel. The confetti keeps its shape at full height, so on a box 800 high it is
 * 1416 wide: it overflows at the sides, starts 15% outside, and is clipped by its parent.
 */
const styles = StyleSheet.create({
  column: { gap: rem(12) },
  prize: { paddingTop: rem(12) },
  unread: { minHeight: rem(420) },
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, pointerEvents: 'none' },
  confetti: { ...StyleSheet.absoluteFill, ...clipped, pointerEvents: 'none' },
  confettiSheet: { position: 'absolute', start: '-15%', height: '100%', aspectRatio: 1.77 },
});
