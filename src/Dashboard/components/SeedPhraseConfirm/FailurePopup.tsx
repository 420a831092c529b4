/*
 * Tells the user that the chosen word was wrong and offers another try. The button does no more
 * than close the popup, so whatever has to be reset for the next attempt belongs to the code that
 * presents it.
 */
import { FormattedMessage } from 'react-intl';
import { Button } from 'src/shared/design';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { PhrasePopup } from '../SeedPhraseView/PhrasePopup';

const messages = {
  title: {
    id: 'Dashboard.components.SeedPhraseConfirm.FailurePopup.title',
    defaultMessage: 'Incorrect, make sure you wrote down the phrase correctly',
  },
  action: { id: 'Dashboard.components.SeedPhraseConfirm.FailurePopup.action', defaultMessage: 'Try again' },
};

export const FailurePopup = ({ close }: PopupBodyProps) => (
  <PhrasePopup title={<FormattedMessage {...messages.title} />}>
    <Button onPress={close}>
      <FormattedMessage {...messages.action} />
    </Button>
  </PhrasePopup>
);
