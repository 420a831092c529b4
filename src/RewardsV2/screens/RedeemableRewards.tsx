import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarouselLayout } from 'src/Rewards/components/shared/CarouselLayout';
import { ListFace } from 'src/Rewards/components/shared/ListFace';
import { SectionPills } from 'src/Rewards/components/shared/SectionPills';
import { VerticalLayout } from 'src/Rewards/components/shared/VerticalLayout';
import { useSectionSelection } from 'src/Rewards/hooks/useSectionSelection';
import { AccountPreviewType } from 'src/shared/api/appApi';
import { FRESH } from 'src/shared/api/fresh';
import { IconType } from 'src/shared/design';
import { useUpdateAccountPreviews } from 'src/shared/hooks/useUpdateAccountPreviews';
import { useAppDispatch } from 'src/shared/store/hooks';
import { rewardsScreen } from 'src/shared/testIds';
import { OfferCard } from '../components/RedeemableRewards/OfferCard';
import { getCardHeight } from '../components/RedeemableRewards/RedeemableRewardCard';
import { RedeemableRewardsSection } from '../components/RedeemableRewards/RedeemableRewardsSection';
import { useRedeemableOffersSections } from '../hooks/useRedeemableOffersSections';
import { useRedeemableOffersVerticalView } from '../flags';
import { getOfferRealState } from '../store/offerState';
import { redeemableRewardsApi } from '../store/redeemableRewardsApi';
import type { RedeemableRewardOffer } from '../store/types';

const messages = {
  pillActive: { id: 'RewardsV2.screens.RedeemableRewards.pillActive', defaultMessage: 'Active' },
  pillComingSoon: { id: 'RewardsV2.screens.RedeemableRewards.pillComingSoon', defaultMessage: 'Coming soon' },
  pillExpired: { id: 'RewardsV2.screens.RedeemableRewards.pillExpired', defaultMessage: 'Sold out' },
  empty: { id: 'RewardsV2.screens.RedeemableRewards.empty', defaultMessage: 'No offers right now' },
  emptyDescription: {
    id: 'RewardsV2.screens.RedeemableRewards.emptyDescription',
    defaultMessage: 'New offers from our partners will show up here.',
  },
};

const pillNames = {
  active: messages.pillActive,
  coming_soon: messages.pillComingSoon,
  finished: messages.pillExpired,
};
const viewability = { itemVisiblePercentThreshold: 100, minimumViewTime: 300 };

const { getRedeemableRewardOffers } = redeemableRewardsApi.endpoints;

const renderRow = (record: RedeemableRewardOffer) => (
  <OfferCard record={record} state={getOfferRealState(record)} isFullWidth isFixedHeight />
);

/** The Buy page: offers of partners, paid in Roziv. */
export function RedeemableRewards() {
  const dispatch = useAppDispatch();
  const read = getRedeemableRewardOffers.useQuery();
  const isVertical = useRedeemableOffersVerticalView();
  const sections = useRedeemableOffersSections(pillNames);
  const { scrollRef, selectedType, setSelectedType, onPillPress } = useSectionSelection('buy', sections);

  useFocusEffect(
    useCallback(() => {
      void dispatch(getRedeemableRewardOffers.initiate(undefined, FRESH));
    }, [dispatch]),
  );
  useFocusEffect(useUpdateAccountPreviews(AccountPreviewType.REDEEMABLE_REWARDS));

  return (
    <View style={styles.screen}>
      <SectionPills sections={sections} selected={selectedType} onPress={onPillPress} />
      {sections.length === 0 ? (
        <ListFace
          read={read}
          icon={IconType.BAG}
          title={messages.empty}
          description={messages.emptyDescription}
        />
      ) : isVertical ? (
        <VerticalLayout
          sections={sections}
          renderCard={renderRow}
          cardHeight={getCardHeight()}
          viewability={viewability}
          getTypeOf={getOfferRealState}
          selectedType={selectedType}
          setSelectedType={setSelectedType}
          scrollRef={scrollRef}
          testID={rewardsScreen.verticalRewardFlatList}
        />
      ) : (
        <CarouselLayout
          sections={sections}
          renderSection={({ key, offers }) => <RedeemableRewardsSection type={key} offers={offers} />}
          setSelectedType={setSelectedType}
          scrollRef={scrollRef}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
