import { useCallback, useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useFrameSize } from 'platform/frame';
import { SpinTheWheelCard } from 'src/SpinTheWeel/CardV2';
import { useIsAfterStart } from 'src/shared/afterStart';
import { DashboardCardKind as Kind } from '../../../constants/DashboardCardKind';
import { AboutCardsListView } from '../AboutCardsListView';
import { EarnMoreRozivCard } from '../EarnMoreRozivCard';
import { GrowPromoView } from '../GrowPromoView';
import { cardSpacing } from '../HomeCard';
import { MintingRateCard } from '../MintingRateCard';
import { PartnerPromoOfferCard } from '../PartnerPromoOfferCard';
import { SpecialLearnPromoView } from '../SpecialLearnPromoView';
import { SpecialRewardPromoView } from '../SpecialRewardPromoView';
import { DashboardTopicCards } from '../TopicCard';
import { TradePromoCard } from '../TradePromoCard';
import { DashboardVoteCards } from '../VoteCard';
import { VoteMainCard } from '../VoteMainCard';
import { ListItem } from './ListItem';
import { VISIBLE_CARDS, foldDeck } from './foldDeck';
import { HeroPromoCard, PlayHubPromoCard, TriviaPromoCard } from './gameCards';
import { useAvailableKinds } from './useAvailableKinds';

// Elements, not components: a card's new height draws no card again.
const cards = new Map<string, ReactElement>([
  [Kind.about, <AboutCardsListView />],
  [Kind.earn_more_roziv, <EarnMoreRozivCard />],
  [Kind.grow_promo, <GrowPromoView />],
  [Kind.hero, <HeroPromoCard />],
  [Kind.learn_promo, <SpecialLearnPromoView />],
  [Kind.minting_rate, <MintingRateCard />],
  [Kind.partner_promo, <PartnerPromoOfferCard />],
  [Kind.play_hub, <PlayHubPromoCard />],
  [Kind.reward_promo, <SpecialRewardPromoView />],
  [Kind.spin_the_wheel, <SpinTheWheelCard />],
  [Kind.topic_promo, <DashboardTopicCards />],
  [Kind.trade, <TradePromoCard />],
  [Kind.trivia, <TriviaPromoCard />],
  [Kind.vote_main, <VoteMainCard />],
  [Kind.vote_promo, <DashboardVoteCards />],
]);

export interface DeckProps {
  isUnfolded: Readonly<SharedValue<boolean>>;
}

/** The cards in the server's order: a deck that unfolds into a column. */
export function DynamicHomeCardsList({ isUnfolded }: DeckProps) {
  const kinds = useAvailableKinds().filter((kind) => cards.has(kind));
  const [heights, setHeights] = useState<Partial<Record<string, number>>>({});
  const keepHeight = useCallback((kind: string, height: number) => {
    // A screen that is out of sight measures 0.
    if (height > 0) setHeights((known) => (known[kind] === height ? known : { ...known, [kind]: height }));
  }, []);

  const { height } = useFrameSize();
  const folds = foldDeck(
    kinds.map((kind) => heights[kind]),
    height,
  );
  // Only the first card shows before it is measured. At a start those behind it follow then, and the hidden ones last.
  // The room of all is kept meanwhile: a short list would unfold.
  const isMeasured = Object.keys(heights).length > 0;
  const drawn = useIsAfterStart() ? kinds : kinds.slice(0, isMeasured ? VISIBLE_CARDS : 1);
  return (
    <View style={styles.window}>
      <View style={[styles.column, drawn.length < kinds.length && { minHeight: height }]}>
        {drawn.map((kind, index) => (
          <ListItem key={kind} {...{ kind, index, isUnfolded }} {...folds[index]!} onHeight={keepHeight}>
            {cards.get(kind)}
          </ListItem>
        ))}
      </View>
    </View>
  );
}

// A card that is taller than the first must not show above it.
const styles = StyleSheet.create({
  window: { marginTop: cardSpacing.marginVertical, overflow: 'hidden' },
  column: { marginTop: -cardSpacing.marginVertical },
});
