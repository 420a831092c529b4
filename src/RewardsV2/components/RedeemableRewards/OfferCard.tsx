/*
 * Connects an offer record to the card that draws it: a press is reported to analytics and then
 * opens the details screen. The card receives a press handler for an active offer and none in the
 * other states, which also disables it.
 */
import { memo } from 'react';
import { getOfferParams } from 'src/Rewards/events';
import { screenEvent } from '../../events';
import { getRedeemingState } from '../../store/offerState';
import { OfferState, type RedeemableRewardOffer } from '../../store/types';
import { analytics } from 'src/shared/analytics/analytics';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { RedeemableRewardCard } from './RedeemableRewardCard';

interface Props {
  record: RedeemableRewardOffer;
  /** Only an offer that is on sale can be opened. */
  state: OfferState;
  isFullWidth?: boolean;
  isFixedHeight?: boolean;
}

/** A card of the Buy list. */
export const OfferCard = memo(function OfferCard({
  record: { id, offer, products, purchases },
  state,
  ...size
}: Props) {
  const { navigate } = useAppNavigation();
  // The record's `id` replaces the offer's own in the event, and the same `id` is what the details
  // screen is opened with. `carousel` is the list the card stands in, while the offer's own state
  // is passed separately.
  const open = () => {
    analytics.trackEvent(screenEvent.LIST_ITEM_CLICKED, {
      carousel: state,
      ...getOfferParams({ ...offer, id }, offer.state),
      reward_redeeming_state: getRedeemingState(purchases?.at(-1)) ?? undefined,
    });
    navigate('RedeemableRewardDetails', { id });
  };
  return (
    <RedeemableRewardCard
      offer={offer}
      products={products}
      onPress={state === OfferState.ACTIVE ? open : undefined}
      {...size}
    />
  );
});
