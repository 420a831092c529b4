/*
 * Makes a section of each offer state that has something to show, in the order in which OfferState
 * lists its values. That one value picks the offers, the title and the pill's name, so the three
 * can't get mixed up.
 */
import { useMemo } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { useAppSelector } from 'src/shared/store/hooks';
import { useHideComingSoonBuyOffers } from '../flags';
import { getRedeemableOffersByState } from '../store/rewardsV2Selectors';
import { OfferState } from '../store/types';

const messages = {
  active: { id: 'RewardsV2.hooks.useRedeemableOffersSections.active', defaultMessage: 'Offers' },
  comingSoon: { id: 'RewardsV2.hooks.useRedeemableOffersSections.comingSoon', defaultMessage: 'Coming Soon' },
  finished: { id: 'RewardsV2.hooks.useRedeemableOffersSections.finished', defaultMessage: 'Sold Out' },
};

/**
 * The keys are the values of OfferState, so a new state needs a title here as well.
 */
const titles = { active: messages.active, coming_soon: messages.comingSoon, finished: messages.finished };

/** The redeemable offers in sections: on sale, coming soon, sold out. None is empty. */
export function useRedeemableOffersSections(pillNames: Record<OfferState, MessageDescriptor>) {
  const { formatMessage } = useIntl();
  const groups = useAppSelector(getRedeemableOffersByState);
  const hidesComingSoon = useHideComingSoonBuyOffers();
  // Three active offers, two coming soon and none finished give two sections, or just the active
  // one with the flag on. `pillNames` should be a constant, as a new object rebuilds the sections.
  return useMemo(
    () =>
      Object.values(OfferState)
        .filter((key) => groups[key].length > 0 && !(hidesComingSoon && key === OfferState.COMING_SOON))
        .map((key) => ({
          key,
          title: formatMessage(titles[key]),
          pillName: formatMessage(pillNames[key]),
          offers: groups[key],
        })),
    [formatMessage, groups, hidesComingSoon, pillNames],
  );
}
