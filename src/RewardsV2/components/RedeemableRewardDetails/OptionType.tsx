/*
 * Shows a fixed coupon label with an icon; it takes no props, so it looks the same for each
 * product.
 */
import { IconType } from 'src/shared/design';
import { Tag, TagStyle } from 'src/shared/ui/Tag';

const messages = {
  coupon: {
    id: 'RewardsV2.components.RedeemableRewardDetails.OptionType.coupon',
    defaultMessage: 'Coupon Code',
  },
};

export const OptionType = () => (
  <Tag title={messages.coupon} tagStyle={TagStyle.SEMIWHITE} leftIcon={IconType.TAG} />
);
