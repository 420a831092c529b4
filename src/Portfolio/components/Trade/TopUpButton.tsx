/*
 * Draws the big rounded button that starts a purchase: the caller supplies the press handler and
 * the loading and disabled flags, which go straight to the shared button, and it turns semi-white
 * while disabled.
 */
import { FormattedMessage } from 'react-intl';
import { Button, ButtonBorderRadius, ButtonColor, ButtonSize } from 'src/shared/design';

const messages = {
  label: { id: 'Portfolio.components.Trade.TopUpButton.label', defaultMessage: 'Buy' },
};

interface Props {
  onPress: () => void;
  loading?: boolean;
  disabled?: boolean;
  testID?: string;
}

/** Leads to a purchase with a currency. */
export const TopUpButton = ({ onPress, loading = false, disabled = false, testID }: Props) => (
  <Button
    color={disabled ? ButtonColor.SEMIWHITE : ButtonColor.COLOURED}
    size={ButtonSize.BIG}
    borderRadius={ButtonBorderRadius.ROUNDED}
    {...{ onPress, loading, disabled, testID }}
  >
    <FormattedMessage {...messages.label} />
  </Button>
);
