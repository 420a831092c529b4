/*
 * Advises the user to write the secret phrase down as well after choosing a screenshot.
 */
import { FormattedMessage } from 'react-intl';
import { Button } from 'src/shared/design';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { PhrasePopup } from '../SeedPhraseView/PhrasePopup';

const messages = {
  title: {
    id: 'Dashboard.components.SeedPhraseConfirm.ScreenshotPopup.title',
    defaultMessage: 'Taking a screenshot',
  },
  description: {
    id: 'Dashboard.components.SeedPhraseConfirm.ScreenshotPopup.description',
    defaultMessage:
      'We know that taking a screenshot is easier, but we recommend that you also write the secret phrase down',
  },
  action: {
    id: 'Dashboard.components.SeedPhraseConfirm.ScreenshotPopup.action',
    defaultMessage: 'I understand',
  },
};

/**
 * Both texts go through `PhrasePopup`, which gives the phrase popups their common frame. The
 * button just closes the popup and reports no choice, so the presenter can't tell from it whether
 * the advice was followed.
 */
export const ScreenshotPopup = ({ close }: PopupBodyProps) => (
  <PhrasePopup
    title={<FormattedMessage {...messages.title} />}
    description={<FormattedMessage {...messages.description} />}
  >
    <Button onPress={close}>
      <FormattedMessage {...messages.action} />
    </Button>
  </PhrasePopup>
);
