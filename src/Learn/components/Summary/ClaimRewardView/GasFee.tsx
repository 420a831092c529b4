/*
 * Shows a fee as one row, with its heading on the left and the amount on the right; the fee comes
 * from the caller and is only formatted here.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

/**
 * The number pattern keeps at most two decimals and adds no zeros: 0.126 shows as 0.13, and 5
 * stays 5.
 */
const messages = {
  heading: {
    id: 'Learn.components.Summary.ClaimRewardView.GasFee.heading',
    defaultMessage: 'Gas fee',
  },
  amount: {
    id: 'Learn.components.Summary.ClaimRewardView.GasFee.amount',
    defaultMessage: '{roziv} {amount, number, ::.##}',
  },
};

/** What the claim costs. */
export const GasFee = ({ amount, style }: { amount: number; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    <TextStyles.BodyS style={styles.heading}>
      <FormattedMessage {...messages.heading} />
    </TextStyles.BodyS>
    <TextStyles.CalloutL>
      <FormattedMessage {...messages.amount} values={{ amount }} />
    </TextStyles.CalloutL>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: rem(12), padding: rem(16) },
  heading: { color: Colors.white60 },
});
