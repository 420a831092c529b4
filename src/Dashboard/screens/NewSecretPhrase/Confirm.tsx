/*
 * Checks that the user has kept the new secret phrase, by hiding one word and offering choices for
 * it, and then lets the phrase be added to the account. The drawer goes through two stages: word
 * choices until the right one is picked, then the action that adds the key. A wrong choice leads
 * to the failure popup, and closing that hides another word. When the key is added, the list of
 * login methods is updated and the success popup ends the flow.
 */
import { useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { secretPhraseEvent } from 'src/shared/analytics/secretPhraseEvents';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { nowInSeconds } from 'src/utils/nowInSeconds';
import { AddSecretPhraseFeeableAction } from '../../components/NewSecretPhrase/AddSecretPhraseFeeableAction';
import { Drawer } from '../../components/NewSecretPhrase/Drawer';
import { FailurePopup } from '../../components/NewSecretPhrase/FailurePopup';
import { ScreenshotPopup } from '../../components/NewSecretPhrase/ScreenshotPopup';
import { SuccessPopup } from '../../components/NewSecretPhrase/SuccessPopup';
import { Warning } from '../../components/NewSecretPhrase/Warning';
import { WordChoices } from '../../components/SeedPhraseConfirm/WordChoices';
import { PhraseHeading, PhraseScreen } from '../../components/SeedPhraseView/PhraseScreen';
import { ScreenshotWarning } from '../../components/SeedPhraseView/ScreenshotWarning';
import { SeedPhrase } from '../../components/SeedPhraseView/SeedPhrase';
import { useMissingWord } from '../../hooks/security/useMissingWord';
import { editMethods, type AuthenticationMethod } from '../../store/security/securityApi';

const messages = {
  title: { id: 'Dashboard.screens.NewSecretPhrase.Confirm.title', defaultMessage: 'Secret phrase check' },
  heading: {
    id: 'Dashboard.screens.NewSecretPhrase.Confirm.heading',
    defaultMessage: 'Complete your secret phrase',
  },
  missingWord: {
    id: 'Dashboard.screens.NewSecretPhrase.Confirm.missingWord',
    defaultMessage: 'Choose the word that is missing',
  },
  completePhrase: {
    id: 'Dashboard.screens.NewSecretPhrase.Confirm.completePhrase',
    defaultMessage: 'Complete your new secret phrase',
  },
};

/**
 * All three popups report their closing through this one event, told apart by the status:
 * 'success', 'again' or 'screenshot'.
 */
const trackClosed = (status: string) => analytics.trackEvent(secretPhraseEvent.END_POPUP_CLICKED, { status });

export function NewSecretPhraseConfirm({ route: { params } }: ScreenProps<'NewSecretPhraseConfirm'>) {
  const { seedPhrase, publicKey } = params.key;
  const dispatch = useAppDispatch();
  const { goBack, closeFlow } = useAppNavigation();
  // The phrase hides the word at this position until it is revealed, and a guess is compared with
  // the word from the same hook, so the two must come from one call.
  const { position, word, choices, hideAnother } = useMissingWord(params);
  // Goes from false to true once and never back, so after a right guess the choices don't return.
  const [revealed, setRevealed] = useState(false);
  const success = useRef<PopupHandle>(null);
  const failure = useRef<PopupHandle>(null);

  // The event says only whether the guess was right. The chosen word is part of a secret and stays
  // out of analytics.
  const guess = (choice: string) => {
    analytics.trackEvent(secretPhraseEvent.GUESS_MADE, { answer: choice === word ? 'correct' : 'incorrect' });
    if (choice === word) setRevealed(true);
    else failure.current?.present();
  };

  // Runs when the action reports success. If the action reports a failure the flow closes at once,
  // with no popup and with the list left as it was.
  const complete = () => {
    const now = nowInSeconds();
    // The entry is put together here from the public key, with no id. One reading of the clock
    // serves both times, so that they are equal.
    const added: AuthenticationMethod = {
      id: null,
      type: 'seed_phrase',
      name: 'Seed phrase',
      original: false,
      public_key: publicKey,
      created_at: now,
      last_used_at: now,
    };
    // The new method goes to the front, unless its public key is listed already. A list [A]
    // becomes [new, A], and a second run leaves it at that instead of adding a duplicate.
    dispatch(
      editMethods((list) =>
        list.some(({ public_key }) => public_key === publicKey) ? list : [added, ...list],
      ),
    );
    analytics.trackEvent(secretPhraseEvent.CREATION_COMPLETED, {});
    success.current?.present();
  };
  // Leaving hangs on the closing of the success popup, so the user gets to see it before the flow
  // goes away.
  const leave = () => {
    trackClosed('success');
    closeFlow();
  };
  const tryAgain = () => {
    trackClosed('again');
    hideAnother();
  };

  const drawer = (
    <Drawer title={<FormattedMessage {...(revealed ? messages.completePhrase : messages.missingWord)} />}>
      {revealed ? (
        <AddSecretPhraseFeeableAction publicKey={publicKey} onSuccess={complete} onFailed={closeFlow} />
      ) : (
        <WordChoices choices={choices} onPress={guess} />
      )}
    </Drawer>
  );

  return (
    <>
      <PhraseScreen title={<FormattedMessage {...messages.title} />} onBack={goBack} drawer={drawer}>
        <PhraseHeading heading={<FormattedMessage {...messages.heading} />} />
        <SeedPhrase phrase={seedPhrase} hiddens={[position]} revealed={revealed} />
        <Warning />
      </PhraseScreen>
      <PopupPresenter ref={success} component={SuccessPopup} onClose={leave} />
      <PopupPresenter ref={failure} component={FailurePopup} onClose={tryAgain} />
      <ScreenshotWarning component={ScreenshotPopup} onClose={() => trackClosed('screenshot')} />
    </>
  );
}
