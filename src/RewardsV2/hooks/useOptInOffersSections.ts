/*
 * Turns the prize draws in the store into sections for a list, each with a title and a name for
 * its pill. The types come first, in the order of the grouped object's keys, then the coming and
 * the finished draws. Empty sections are dropped at the end, in one place for all of them.
 */
import { useMemo } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import type { OfferSection } from 'src/Rewards/components/shared/sections';
import { useHideComingSoonWinOffers } from 'src/Rewards/flags';
import {
  getComingSoonRewardOffers,
  getExpiredRewardOffers,
  getGroupedOptInFilteredRewardOffers,
  getGroupedRewardOffers,
  getTypeNames,
} from 'src/Rewards/store/rewardsSelectors';
import type { RewardOffer } from 'src/Rewards/store/types';
import { useRewardsHub, useRewardsV2 } from 'src/shared/store/config/sharedFlags';
import { useAppSelector } from 'src/shared/store/hooks';

const messages = {
  comingSoon: { id: 'RewardsV2.hooks.useOptInOffersSections.comingSoon', defaultMessage: 'Coming Soon' },
  expired: { id: 'RewardsV2.hooks.useOptInOffersSections.expired', defaultMessage: 'Finished prize draws' },
};

/**
 * Has the same keys as the messages above, so a caller must give both texts.
 */
type Titles = Record<keyof typeof messages, MessageDescriptor>;

/** The prize draws in sections: one for each type, then those to come and the finished ones. None is empty. */
export function useOptInOffersSections(
  pillNames: Titles,
  titles: Titles = messages,
): OfferSection<RewardOffer>[] {
  const { formatMessage } = useIntl();
  const isV2 = useRewardsV2();
  const isInHub = useRewardsHub();
  // Entered draws stand in the History tab, where there is one.
  const groups = useAppSelector(
    isV2 && !isInHub ? getGroupedOptInFilteredRewardOffers : getGroupedRewardOffers,
  );
  const typeNames = useAppSelector(getTypeNames);
  const comingSoon = useAppSelector(getComingSoonRewardOffers);
  const expired = useAppSelector(getExpiredRewardOffers);
  const hidesComingSoon = useHideComingSoonWinOffers();

  // `pillNames` and `titles` are compared by reference, so callers should pass constants: an
  // object made in each render would build all sections anew.
  return useMemo(() => {
    const named = (name: keyof Titles) => ({
      title: formatMessage(titles[name]),
      pillName: formatMessage(pillNames[name]),
    });
    // A flag hides the coming draws by emptying their list, and the filter does the rest. With two
    // offers in one type, none in another, one finished draw and the flag on, the first type and
    // the finished section remain.
    return [
      ...Object.entries(groups).map(([key, offers]) => {
        // A type without a known name keeps its section, with an empty title, so its offers aren't
        // lost.
        const title = typeNames[key] ?? '';
        return { key, title, pillName: title, offers };
      }),
      { key: 'coming_soon', ...named('comingSoon'), offers: hidesComingSoon ? [] : comingSoon },
      { key: 'expired', ...named('expired'), offers: expired },
    ].filter(({ offers }) => offers.length > 0);
  }, [comingSoon, expired, formatMessage, groups, hidesComingSoon, pillNames, titles, typeNames]);
}
