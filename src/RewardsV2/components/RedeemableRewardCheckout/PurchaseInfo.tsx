/*
 * Shows the product's title and price in an Info card. The price is the human one, meant for
 * reading, while the payment works with the same product's roziv units.
 */
import { FormattedMessage } from 'react-intl';
import type { RewardProduct } from '../../store/types';
import { TextStyles } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { Info } from './Info';

/**
 * At most two decimals are shown: 12.346 becomes 12.35, and 12.5 stays 12.5.
 */
const messages = {
  offer: { id: 'RewardsV2.components.RedeemableRewardCheckout.PurchaseInfo.offer', defaultMessage: 'Offer' },
  price: {
    id: 'RewardsV2.components.RedeemableRewardCheckout.PurchaseInfo.price',
    defaultMessage: '{roziv}{price, number, ::.##}',
  },
};

export const PurchaseInfo = ({ product }: { product: RewardProduct }) => (
  <Info caption={messages.offer} value={product.title} valueTestID={rewardsScreen.purchaseOfferTitle}>
    <TextStyles.TitleS testID={rewardsScreen.purchaseOfferPrice}>
      <FormattedMessage {...messages.price} values={{ price: product.price_roziv.human }} />
    </TextStyles.TitleS>
  </Info>
);
