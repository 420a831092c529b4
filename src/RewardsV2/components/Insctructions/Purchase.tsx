/*
 * Shows the ordered product under a "Your order" heading, reusing the option card from the details
 * page. The caller places the block through style.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { RewardProduct } from '../../store/types';
import { Icon, IconFilling, IconType, TextStyles, rem } from 'src/shared/design';
import { Option } from '../RedeemableRewardDetails/Option';

const messages = {
  title: { id: 'RewardsV2.components.Insctructions.Purchase.title', defaultMessage: 'Your order' },
};

/**
 * The in_stock value stands after the spread and so overrides the product's own. The spread makes
 * a new object, so the product passed in stays unchanged for other readers.
 */
export const Purchase = ({ product, style }: { product: RewardProduct; style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <View style={styles.heading}>
      <Icon type={IconType.BAG} filling={IconFilling.FILLED} />
      <TextStyles.CalloutL role="heading">
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
    </View>
    {/* The user has this one, even if it was the last. */}
    <Option option={{ ...product, in_stock: true }} />
  </View>
);

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    marginBottom: rem(16),
  },
});
