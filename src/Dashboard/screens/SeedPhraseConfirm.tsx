/*
 * Has the user pick the word that is missing from a new secret phrase and, on the right pick,
 * replaces the account's phrase with the key from the route params. A pick goes through guess to
 * replaceSeedPhrase, and its outcome comes back to end, which reports it by haptics, an event or a
 * toast. Success itself is told by a popup that follows the store rather than the outcome, so a
 * replacement settled later opens it too. Closing that popup marks the user as told and leaves the
 * flow.
 */
import { useRef, useState } from 'react';
import { FormattedMessage, useIntl, type IntlShape } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { getSeedPhraseChangeSource } from '../store/home/dashboardSlice';
import { analytics } from 'src/shared/analytics/analytics';
import { secretPhraseEvent } from 'src/shared/analytics/secretPhraseEvents';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { ErrorTypes, getNearErrorType } from 'src/utils/nearErrorHelpers';
import { FailurePopup } from '../components/SeedPhraseConfirm/FailurePopup';
import { ScreenshotPopup } from '../components/SeedPhraseConfirm/ScreenshotPopup';
import { SeedPhraseInput } from '../components/SeedPhraseConfirm/SeedPhraseInput';
import { SuccessPopup } from '../components/SeedPhraseConfirm/SuccessPopup';
import { PhraseHeading, PhraseScreen } from '../components/SeedPhraseView/PhraseScreen';
import { ScreenshotWarning } from '../components/SeedPhraseView/ScreenshotWarning';
import { SeedPhrase } from '../components/SeedPhraseView/SeedPhrase';
import { useMissingWord } from '../hooks/security/useMissingWord';
import { showKeepBothPhrases } from '../hooks/security/useUnfinishedReplacement';
import { replaceSeedPhrase, type ReplacementOutcome } from '../store/security/replaceSeedPhrase';
import { getUntoldPublicKey } from '../store/security/securitySelectors';
import { securityActions } from '../store/security/securitySlice';

const messages = {
  title: { id: 'Dashboard.screens.SeedPhraseConfirm.title', defaultMessage: 'Secret phrase check' },
  heading: {
    id: 'Dashboard.screens.SeedPhraseConfirm.heading',
    defaultMessage: 'Complete your secret phrase',
  },
  notEnoughNear: {
    id: 'Dashboard.screens.SeedPhraseConfirm.notEnoughNear',
    defaultMessage: 'You don’t have enough NEAR to replace your secret phrase',
  },
};

export function SeedPhraseConfirm({ route: { params } }: ScreenProps<'SeedPhraseConfirm'>) {
  const store = useAppStore();
  const intl = useIntl();
  const toast = useToast();
  const { navigate, goBack, closeFlow } = useAppNavigation();
  const flow = useAppSelector(getSeedPhraseChangeSource);
  const { position, word, choices, hideAnother } = useMissingWord(params);
  const failure = useRef<PopupHandle>(null);
  const [isRunning, setRunning] = useState(false);
  // A ref changes at once, while isRunning is seen only after the next render. Two quick taps
  // would both pass a check of the state and start two replacements.
  const isAttempting = useRef(false);
  const isSameUser = useIsSameUser();
  // This is true also when an attempt that had no answer is found to have gone through.
  const isReplaced = useAppSelector(getUntoldPublicKey) === params.key.publicKey;
  useDisableBackNavigation(isRunning);

  // Frees the screen first, so that another guess is possible after a failure whatever is reported
  // below. A replaced outcome shows no toast, since the success popup opens by itself once
  // isRunning is false.
  const end = (outcome: ReplacementOutcome) => {
    isAttempting.current = false;
    setRunning(false);
    // The attempt is asynchronous and the user may have changed meanwhile; the new one gets no
    // haptics, event or toast about it.
    if (!isSameUser()) return;
    triggerHaptic(outcome.type === 'replaced' ? 'notificationSuccess' : 'notificationError');
    if (outcome.type === 'replaced') analytics.trackEvent(secretPhraseEvent.CREATION_COMPLETED, { flow });
    else if (outcome.type === 'undecided') showKeepBothPhrases(store, intl, toast);
    else toast.show(ToastFabric.error(describeFailure(outcome.error, intl)));
  };

  const guess = (choice: string) => {
    // The second condition covers a key that is already in place: another right pick must not send
    // the same replacement again.
    if (isAttempting.current || isReplaced) return;
    analytics.trackEvent(secretPhraseEvent.GUESS_MADE, {
      flow,
      answer: choice === word ? 'correct' : 'incorrect',
    });
    // A wrong pick returns before the lock is taken, so nothing is sent and there is nothing to
    // release. The next word is hidden when this popup closes, through tryAgain.
    if (choice !== word) return failure.current?.present();
    isAttempting.current = true;
    setRunning(true);
    // The lock is released in end, which runs when this promise resolves. A failure therefore has
    // to arrive as an outcome with an error, not as a rejection.
    void BackgroundTasks.run(() => replaceSeedPhrase(store, params.key)).then(end);
  };

  const trackClosed = (status: string) =>
    analytics.trackEvent(secretPhraseEvent.END_POPUP_CLICKED, { flow, status });
  // The store has to forget the untold key, or isReplaced would go on asking for the popup. The
  // flow is closed before navigating; a change begun in the profile ends at Profile, while
  // 'dashboard' and 'deeplink' both end at Home.
  const leave = () => {
    trackClosed('success');
    store.dispatch(securityActions.userTold());
    closeFlow();
    if (flow === 'profile') navigate('Profile');
    else navigate('Home', {});
  };
  const tryAgain = () => {
    trackClosed('again');
    hideAnother();
  };

  // The success popup waits for isReplaced and for the end of the run, because the store may name
  // the new key while the attempt is still being finished.
  return (
    <>
      <PhraseScreen
        title={<FormattedMessage {...messages.title} />}
        onBack={goBack}
        isBusy={isRunning}
        footer={<SeedPhraseInput choices={choices} onPress={guess} />}
      >
        <PhraseHeading heading={<FormattedMessage {...messages.heading} />} />
        <SeedPhrase phrase={params.key.seedPhrase} hiddens={[position]} />
      </PhraseScreen>
      <PopupPresenter component={SuccessPopup} autoPresent={isReplaced && !isRunning} onClose={leave} />
      <PopupPresenter ref={failure} component={FailurePopup} onClose={tryAgain} />
      <ScreenshotWarning component={ScreenshotPopup} onClose={() => trackClosed('screenshot')} />
    </>
  );
}

/** The chain's refusals come without a text of their own. */
function describeFailure(error: unknown, intl: IntlShape): string {
  // A lack of NEAR gets a message of this screen; other errors are left to getErrorMessage.
  const lacksNear = getNearErrorType(error) === ErrorTypes.NotEnoughNear;
  return lacksNear ? intl.formatMessage(messages.notEnoughNear) : getErrorMessage(error, intl);
}
