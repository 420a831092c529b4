/*
 * Shows the entry fee as a rounded tag, with a label beside the amount. The caller passes the fee
 * already converted for display.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { Tokens } from 'src/utils/decimal';

/**
 * The number pattern keeps at most two decimals and adds no zeros: 12.5 stays 12.5 and 3 stays 3.
 */
const messages = {
  title: { id: 'Rewards.components.RewardOptIn.FeeTag.title', defaultMessage: 'Entry Fee' },
  fee: { id: 'Rewards.components.RewardOptIn.FeeTag.fee', defaultMessage: '{roziv}{value, number, ::.##}' },
};

/**
 * The caller's style comes last, so it can override the tag's own.
 */
export const FeeTag = ({ fee, style }: { fee: Tokens; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.tag, style]}>
    <TextStyles.BodyM>
      <FormattedMessage {...messages.title} />
    </TextStyles.BodyM>
    <TextStyles.CalloutL style={styles.fee}>
      <FormattedMessage {...messages.fee} values={{ value: fee }} />
    </TextStyles.CalloutL>
  </View>
);

/**
 * paddingStart replaces the general padding on the label's side only.
 */
const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(4),
    paddingStart: rem(16),
    borderRadius: rem(24),
    backgroundColor: Colors.white10,
  },
  fee: {
    paddingHorizontal: rem(14),
    paddingVertical: rem(6),
    borderRadius: rem(18),
    overflow: 'hidden',
    backgroundColor: Colors.white10,
  },
});
