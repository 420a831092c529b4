/*
 * Shows the state of an entry fee as an alert with an icon and a text. The payment state alone
 * picks the wording, the icon and the colours.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import type { PaymentState } from 'src/shared/payments/paymentNotesSlice';

/**
 * The keys must match the values of PaymentState, because the component looks the text up with
 * messages[note]. A new state needs its own entry here.
 */
const messages = {
  paid: {
    id: 'Rewards.components.RewardOptIn.FeeNotice.paid',
    defaultMessage: 'Your entry fee is paid. You won’t be charged again.',
  },
  unknown: {
    id: 'Rewards.components.RewardOptIn.FeeNotice.unknown',
    defaultMessage:
      'We don’t know yet whether your entry fee went through. Try to enter without paying again.',
  },
  unconfirmed: {
    id: 'Rewards.components.RewardOptIn.FeeNotice.unconfirmed',
    defaultMessage: 'Your last entry fee hasn’t reached us. We’ll check once more before you are charged.',
  },
};

/** Says what became of a fee that has no entry yet. It stays until there is one. */
export const FeeNotice = ({ note }: { note: PaymentState }) => (
  <View role="alert" style={[styles.notice, note === 'paid' && styles.paid]}>
    <Icon type={note === 'paid' ? IconType.TICK_CIRCLE : IconType.CLOCK} />
    <TextStyles.BodyS style={styles.text}>
      <FormattedMessage {...messages[note]} />
    </TextStyles.BodyS>
  </View>
);

/**
 * Yellow is the base, and "paid" overrides both colours with teal by coming later in the style
 * array. "unknown" and "unconfirmed" differ only in their text.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    paddingHorizontal: rem(16),
    paddingVertical: rem(12),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.yellow30,
    backgroundColor: Colors.yellow10,
  },
  paid: { borderColor: Colors.tealGreen30, backgroundColor: Colors.tealGreen10 },
  text: { flex: 1 },
});
