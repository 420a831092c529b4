/*
 * Shows the receipt's email in an Info card with a pencil button at its end, which asks the parent
 * to start editing.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Colors, Icon, IconFilling, IconType, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { Info } from './Info';

const messages = {
  email: { id: 'RewardsV2.components.RedeemableRewardCheckout.EmailInfo.email', defaultMessage: 'Email' },
  edit: {
    id: 'RewardsV2.components.RedeemableRewardCheckout.EmailInfo.edit',
    defaultMessage: 'Change email',
  },
};

/**
 * The parent sets disabled during the purchase, when the address must no longer change.
 */
interface Props {
  email: string;
  disabled: boolean;
  onEdit: () => void;
}

/**
 * The icon has no text, so the button carries a translated label for screen readers. The disabled
 * prop only blocks the press, so the dimmer colour is what shows it.
 */
export const EmailInfo = ({ email, disabled, onEdit }: Props) => (
  <Info caption={messages.email} value={email} valueTestID={rewardsScreen.emailAddressContainer}>
    <TouchableOpacity
      role="button"
      aria-label={useIntl().formatMessage(messages.edit)}
      disabled={disabled}
      onPress={onEdit}
      style={styles.button}
      testID={rewardsScreen.editEmailButton}
    >
      <Icon
        type={IconType.PENCIL}
        filling={IconFilling.FILLED}
        color={disabled ? Colors.white30 : Colors.white}
      />
    </TouchableOpacity>
  </Info>
);

/**
 * A square of 44 gives the small pencil a comfortable area to tap.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(44),
    height: rem(44),
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
  },
});
