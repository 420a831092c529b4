import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { RewardCard } from 'src/Rewards/components/Rewards/RewardCard/RewardCard';
import { CarouselLayout } from 'src/Rewards/components/shared/CarouselLayout';
import { Section } from 'src/Rewards/components/shared/Section';
import { SectionPills } from 'src/Rewards/components/shared/SectionPills';
import { useSectionSelection } from 'src/Rewards/hooks/useSectionSelection';
import { getOptedInOffers } from 'src/Rewards/store/rewardsSelectors';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { UnreadPage } from 'src/shared/ui/Unread';
import { RedeemableRewardCard } from '../components/RedeemableRewards/RedeemableRewardCard';
import { useHistoryReadings } from '../hooks/useHistoryReadings';
import { useHistoryPurchases } from '../hooks/useHistoryPurchases';
import { useWinTabFirst } from '../flags';
import { isDelivered } from '../store/offerState';
import { OfferType, type HistoryEntry } from '../store/types';

const messages = {
  pillPrizes: { id: 'RewardsV2.screens.History.pillPrizes', defaultMessage: 'Prize draws' },
  pillPurchases: { id: 'RewardsV2.screens.History.pillPurchases', defaultMessage: 'Purchases' },
  prizes: { id: 'RewardsV2.screens.History.prizes', defaultMessage: 'Prize draws' },
  offers: { id: 'RewardsV2.screens.History.offers', defaultMessage: 'Purchases' },
};

/** What the user has bought, and the draws they have entered. */
export function History() {
  const { formatMessage } = useIntl();
  const { navigate } = useAppNavigation();
  const readings = useHistoryReadings();
  const entered = useAppSelector(getOptedInOffers);
  const { historyPurchases, hasMorePurchases, isLoadingPurchases, loadPurchases } = useHistoryPurchases();

  const open = ({ offer, purchase }: HistoryEntry) => {
    const params = { offerId: offer.id, purchaseId: purchase.id };
    if (isDelivered(purchase)) navigate('Instructions', params);
    else navigate('TransactionInProgress', params);
  };

  const purchases = {
    key: OfferType.REDEEMABLE,
    pillName: formatMessage(messages.pillPurchases),
    reading: readings.purchases,
    count: historyPurchases.length,
    content: (
      <Section
        name={OfferType.REDEEMABLE}
        title={formatMessage(messages.offers)}
        data={historyPurchases}
        renderItem={(entry, isAlone) => (
          <RedeemableRewardCard
            offer={entry.offer}
            lastPurchase={entry.purchase}
            onPress={() => open(entry)}
            isFullWidth={isAlone}
            isHistory
          />
        )}
        onEndReached={() => void loadPurchases()}
        hasMore={hasMorePurchases}
        isLoading={isLoadingPurchases}
      />
    ),
  };

  const draws = {
    key: OfferType.PRIZE_DRAW,
    pillName: formatMessage(messages.pillPrizes),
    reading: readings.draws,
    count: entered.length,
    content: (
      <Section
        name={OfferType.PRIZE_DRAW}
        title={formatMessage(messages.prizes)}
        data={entered}
        renderItem={(offer, isAlone) => <RewardCard offer={offer} isFullWidth={isAlone} />}
      />
    ),
  };

  const sections = (useWinTabFirst() ? [draws, purchases] : [purchases, draws]).filter(
    ({ count, reading }) => count > 0 || !reading.isKnown,
  );
  const { scrollRef, selectedType, setSelectedType, onPillPress } = useSectionSelection('history', sections);

  return (
    <View style={styles.screen}>
      <SectionPills sections={sections} selected={selectedType} onPress={onPillPress} />
      <CarouselLayout
        sections={sections}
        renderSection={({ content, count, reading }) =>
          count > 0 ? content : <UnreadPage reading={reading} />
        }
        setSelectedType={setSelectedType}
        scrollRef={scrollRef}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
