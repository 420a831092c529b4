/*
 * Confirms with confetti that the phrase is saved and reminds the user that it is now needed to
 * log in. The frame comes from `PhrasePopup` and the warning box from `Reminder`; the button
 * closes the popup.
 */
import { FormattedMessage } from 'react-intl';
import { Button } from 'src/shared/design';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { PhrasePopup } from '../SeedPhraseView/PhrasePopup';
import { ExclamationIcon } from './ExclamationIcon';
import { Reminder } from './Reminder';

/**
 * `Reminder` receives this whole object and picks its texts by name, so the three `warning` names
 * must stay as its `Texts` type has them. The `Bold` tag works in `warningDescription2` because
 * `Reminder` supplies its value there.
 */
const messages = {
  title: {
    id: 'Dashboard.components.SeedPhraseConfirm.SuccessPopup.title',
    defaultMessage: 'You got it,{br}secret phrase saved.',
  },
  warningHeading: {
    id: 'Dashboard.components.SeedPhraseConfirm.SuccessPopup.warningHeading',
    defaultMessage: 'Remember',
  },
  warningDescription1: {
    id: 'Dashboard.components.SeedPhraseConfirm.SuccessPopup.warningDescription1',
    defaultMessage: 'Don’t lose it or share it with anyone!',
  },
  warningDescription2: {
    id: 'Dashboard.components.SeedPhraseConfirm.SuccessPopup.warningDescription2',
    defaultMessage: 'You will need <Bold>this secret phrase to log in</Bold>. Other methods will not work.',
  },
  actionGotIt: {
    id: 'Dashboard.components.SeedPhraseConfirm.SuccessPopup.actionGotIt',
    defaultMessage: 'Got it',
  },
};

export const SuccessPopup = ({ close }: PopupBodyProps) => (
  <PhrasePopup hasConfetti title={<FormattedMessage {...messages.title} />}>
    <Reminder icon={<ExclamationIcon type="warning" />} texts={messages} />
    <Button onPress={close}>
      <FormattedMessage {...messages.actionGotIt} />
    </Button>
  </PhrasePopup>
);
