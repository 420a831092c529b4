/*
 * Asks a user who has not spun whether to go on, offering one button to spin and another to close.
 * It keeps no state and reads no store: both choices go straight to the callbacks of the parent,
 * which decides what happens to the popup.
 */
import { FormattedMessage } from 'react-intl';
import { Button, ButtonType, TextStyles } from 'src/shared/design';
import { spinScreen } from 'src/shared/testIds';
import { popupText } from './popupParts';

const messages = {
  title: { id: 'SpinTheWeel.ui.NoSpin.title', defaultMessage: 'Are you done spinning?' },
  body: {
    id: 'SpinTheWeel.ui.NoSpin.body',
    defaultMessage: 'Find out how much extra $ROZIV you can get',
  },
  ctaPrimary: { id: 'SpinTheWeel.ui.NoSpin.ctaPrimary', defaultMessage: 'Start winning' },
  ctaTertiary: { id: 'SpinTheWeel.ui.NoSpin.ctaTertiary', defaultMessage: 'Close' },
};

/**
 * Returns a fragment, so the spacing between the texts and the buttons comes from the container
 * around it. The test ids come from the shared list, so changing them here alone would break
 * lookups by those ids.
 */
export const NoSpin = ({ onSpin, onClose }: { onSpin: () => void; onClose: () => void }) => (
  <>
    <TextStyles.TitleS style={popupText} testID={spinScreen.noSpinTitle}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleS>
    <TextStyles.Footnote style={popupText} testID={spinScreen.noSpinBody}>
      <FormattedMessage {...messages.body} />
    </TextStyles.Footnote>
    <Button onPress={onSpin} testID={spinScreen.primaryButton}>
      <FormattedMessage {...messages.ctaPrimary} />
    </Button>
    <Button type={ButtonType.TERTIARY} onPress={onClose} testID={spinScreen.tertiaryButton}>
      <FormattedMessage {...messages.ctaTertiary} />
    </Button>
  </>
);
