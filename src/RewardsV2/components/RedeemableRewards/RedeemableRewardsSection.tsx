/*
 * Renders one carousel of offers that share a state. That state picks the title, names the
 * section, goes to each card to decide whether it can be opened, and is reported when the user
 * swipes.
 */
import { useIntl } from 'react-intl';
import { Section } from 'src/Rewards/components/shared/Section';
import { useSwipeReport } from 'src/Rewards/hooks/useSwipeReport';
import { screenEvent } from '../../events';
import type { OfferState, RedeemableRewardOffer } from '../../store/types';
import { OfferCard } from './OfferCard';

const messages = {
  active: {
    id: 'RewardsV2.components.RedeemableRewards.RedeemableRewardsSection.active',
    defaultMessage: 'Offers',
  },
  comingSoon: {
    id: 'RewardsV2.components.RedeemableRewards.RedeemableRewardsSection.comingSoon',
    defaultMessage: 'Coming Soon',
  },
  finished: {
    id: 'RewardsV2.components.RedeemableRewards.RedeemableRewardsSection.finished',
    defaultMessage: 'Sold Out',
  },
};

/**
 * The keys must match the values of OfferState, since the title is looked up by `type`. A state
 * without an entry would pass undefined to `formatMessage`, so add a title together with a new
 * state.
 */
const titles = { active: messages.active, coming_soon: messages.comingSoon, finished: messages.finished };

/** The carousel of the offers in one state. */
export function RedeemableRewardsSection({
  type,
  offers,
}: {
  type: OfferState;
  offers: RedeemableRewardOffer[];
}) {
  const intl = useIntl();
  const { reportSwipe } = useSwipeReport(screenEvent.LIST_SWIPED);
  // An offer that is alone in the section gets a card of full width.
  return (
    <Section
      name={type}
      title={intl.formatMessage(titles[type])}
      data={offers}
      renderItem={(record, isAlone) => <OfferCard record={record} state={type} isFullWidth={isAlone} />}
      onSwiped={() => reportSwipe(type)}
    />
  );
}
