/*
 * Lists the home cards in a fixed order, some behind a condition and the others left to decide for
 * themselves. The conditions call their hooks right in the JSX, each on the left of its &&, so all
 * of them run in the same order on every render. A hook moved to the right of an && would break
 * that. Nothing is folded or measured here, and no state is kept.
 */
import { usePlayHubPromo } from 'src/PlayHub/flags';
import { SpinTheWheelCard } from 'src/SpinTheWeel/Card';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import {
  useShowEarnMoreRozivUpsell,
  useShowHeroPromoCard,
  useSpecialLearn,
  useSpecialReward,
} from '../../../hooks/useCardOffers';
import { useGrowPromoView } from '../../../hooks/useGrowPromoView';
import { useTradeFeature } from '../../../hooks/useTradeFeature';
import { AboutCardsListView } from '../AboutCardsListView';
import { EarnMoreRozivCard } from '../EarnMoreRozivCard';
import { GrowPromoView } from '../GrowPromoView';
import { MintingRateCard } from '../MintingRateCard';
import { PartnerPromoOfferCard } from '../PartnerPromoOfferCard';
import { SpecialLearnPromoView } from '../SpecialLearnPromoView';
import { SpecialRewardPromoView } from '../SpecialRewardPromoView';
import { DashboardTopicCards } from '../TopicCard';
import { TradePromoCard } from '../TradePromoCard';
import { DashboardVoteCards } from '../VoteCard';
import { VoteMainCard } from '../VoteMainCard';
import { HeroPromoCard, PlayHubPromoCard, TriviaPromoCard } from './gameCards';

/**
 * Has no default here, so the list turns its value into a plain boolean before it decides on the
 * card.
 */
const voteMainCard = featureFlag<boolean>('feature_vote_main_card');

/** The cards in the app's own order. Those without a condition here draw nothing when they have nothing to say. */
export const HardcodedHomeCardsList = () => (
  <>
    {usePlayHubPromo() && <PlayHubPromoCard />}
    <TriviaPromoCard />
    {useTradeFeature().isTradePromoCardNeeded && <TradePromoCard />}
    <SpinTheWheelCard />
    <PartnerPromoOfferCard />
    <DashboardTopicCards />
    <DashboardVoteCards />
    {!!useSpecialLearn().deeplink && <SpecialLearnPromoView />}
    {!!useSpecialReward().id && <SpecialRewardPromoView />}
    {useShowHeroPromoCard() && <HeroPromoCard />}
    {!!useGrowPromoView().isEnabled && <GrowPromoView />}
    {!!useFeatureFlag(voteMainCard) && <VoteMainCard />}
    <MintingRateCard />
    {useShowEarnMoreRozivUpsell() && <EarnMoreRozivCard />}
    <AboutCardsListView />
  </>
);
