/*
 * Draws a small pill with a bag icon and a label for a product that is out of stock. It decides
 * nothing about stock itself: the parent renders it when needed and places it through `style`.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, Icon, IconFilling, IconType, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';

const messages = {
  soldOut: {
    id: 'RewardsV2.components.RedeemableRewardDetails.SoldOutTag.soldOut',
    defaultMessage: 'Sold out',
  },
};

/**
 * The passed style comes after the pill's own, so it wins where both set a property. Option relies
 * on this prop to pin the tag to a corner of its card.
 */
export const SoldOutTag = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.pill, style]} testID={rewardsScreen.soldOutTagContainer}>
    <Icon type={IconType.BAG} filling={IconFilling.FILLED} color={Colors.white60} />
    <TextStyles.CalloutM style={styles.text}>
      <FormattedMessage {...messages.soldOut} />
    </TextStyles.CalloutM>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    paddingHorizontal: rem(12),
    paddingVertical: rem(5),
    borderWidth: 1,
    borderColor: Colors.white10,
    borderRadius: rem(24),
    backgroundColor: Colors.white5,
  },
  text: { color: Colors.white60 },
});
