/*
 * Tells the user that the phrase was entered incorrectly, in the shared `PhrasePopup` frame with
 * one button.
 */
import { FormattedMessage } from 'react-intl';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { PhrasePopup } from '../SeedPhraseView/PhrasePopup';

const messages = {
  title: {
    id: 'Dashboard.components.NewSecretPhrase.FailurePopup.title',
    defaultMessage: 'Incorrect, make sure you wrote down the phrase correctly',
  },
  action: { id: 'Dashboard.components.NewSecretPhrase.FailurePopup.action', defaultMessage: 'Got it!' },
};

/**
 * `close` comes from the popup presenter, and the button does nothing beyond calling it; a retry
 * is up to whoever opened the popup.
 */
export const FailurePopup = ({ close }: PopupBodyProps) => (
  <PhrasePopup title={<FormattedMessage {...messages.title} />}>
    <TastyButton onPress={close}>
      <FormattedMessage {...messages.action} />
    </TastyButton>
  </PhrasePopup>
);
