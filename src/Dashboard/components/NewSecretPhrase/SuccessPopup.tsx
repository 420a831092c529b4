/*
 * Confirms that the phrase was saved, with confetti, and repeats why it must be kept.
 * `PhrasePopup` gives the frame, `Reminder` shows the advice, and the button hands control back
 * through `close`.
 */
import { FormattedMessage } from 'react-intl';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { AlertBadge } from '../Security/AlertBadge';
import { Reminder } from '../SeedPhraseConfirm/Reminder';
import { PhrasePopup } from '../SeedPhraseView/PhrasePopup';

/**
 * The whole map is passed to `Reminder` as `texts`, so its keys are part of what that component
 * receives. Look there before renaming one; `title` and `actionGotIt` are also used directly
 * below.
 */
const messages = {
  title: {
    id: 'Dashboard.components.NewSecretPhrase.SuccessPopup.title',
    defaultMessage: 'You got it,{br}secret phrase saved.',
  },
  warningHeading: {
    id: 'Dashboard.components.NewSecretPhrase.SuccessPopup.warningHeading',
    defaultMessage: 'Remember:',
  },
  warningDescription1: {
    id: 'Dashboard.components.NewSecretPhrase.SuccessPopup.warningDescription1',
    defaultMessage: 'Don’t lose it or share it with anyone!',
  },
  warningDescription2: {
    id: 'Dashboard.components.NewSecretPhrase.SuccessPopup.warningDescription2',
    defaultMessage: 'To re-enter your wallet you will need to use <Bold>this secret phrase</Bold>',
  },
  actionGotIt: {
    id: 'Dashboard.components.NewSecretPhrase.SuccessPopup.actionGotIt',
    defaultMessage: 'Got it',
  },
};

export const SuccessPopup = ({ close }: PopupBodyProps) => (
  <PhrasePopup hasConfetti title={<FormattedMessage {...messages.title} />}>
    <Reminder icon={<AlertBadge color="yellow" />} texts={messages} />
    <TastyButton onPress={close}>
      <FormattedMessage {...messages.actionGotIt} />
    </TastyButton>
  </PhrasePopup>
);
