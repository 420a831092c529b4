/*
 * Advises the user to write the phrase down as well after a screenshot, in the shared
 * `PhrasePopup` frame with one button.
 */
import { FormattedMessage } from 'react-intl';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { PhrasePopup } from '../SeedPhraseView/PhrasePopup';

const messages = {
  title: {
    id: 'Dashboard.components.NewSecretPhrase.ScreenshotPopup.title',
    defaultMessage: 'Taking a screenshot',
  },
  description: {
    id: 'Dashboard.components.NewSecretPhrase.ScreenshotPopup.description',
    defaultMessage:
      'We know that taking a screenshot is easier, but we recommend that you also write the secret phrase down',
  },
  action: { id: 'Dashboard.components.NewSecretPhrase.ScreenshotPopup.action', defaultMessage: 'Got it!' },
};

/**
 * This is advice and blocks nothing: the button just calls the presenter's `close`. Detecting the
 * screenshot and opening the popup are left to the caller.
 */
export const ScreenshotPopup = ({ close }: PopupBodyProps) => (
  <PhrasePopup
    title={<FormattedMessage {...messages.title} />}
    description={<FormattedMessage {...messages.description} />}
  >
    <TastyButton onPress={close}>
      <FormattedMessage {...messages.action} />
    </TastyButton>
  </PhrasePopup>
);
