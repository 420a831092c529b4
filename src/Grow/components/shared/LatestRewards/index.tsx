/*
 * Shows the first few prize draws as a row of cards that scrolls sideways, with a pager in the
 * heading. The outer component decides whether there is anything to show, and the inner one holds
 * the page state and the measurements. One interval serves both the carousel and the page count,
 * so the two stay in step.
 */
import { useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCarousel } from 'platform/carousel';
import { useFrameSize } from 'platform/frame';
import { useDeFiJarsConfig } from '../../../hooks/useDeFiJarsConfig';
import { getGroupedRewardOffers } from 'src/Rewards/store/rewardsSelectors';
import type { RewardOffer } from 'src/Rewards/store/types';
import { rem, TextStyles } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { Pager } from 'src/shared/ui/Pager';
import { looks } from '../looks';
import { RewardCard } from './RewardCard';

const messages = {
  title: { id: 'Grow.components.shared.LatestRewards.index.title', defaultMessage: 'Latest Rewards' },
};

const MOST_CARDS = 3;
/**
 * Used both in the interval and as the gap of the row. If the two differed, the error would add up
 * with each card.
 */
const GAP = rem(10);

/** The next prize draws, which tokens in jars unlock. */
export function LatestRewards() {
  const { zeroScreenRewards } = useDeFiJarsConfig();
  const offers = useAppSelector(getGroupedRewardOffers).prizedraw?.slice(0, MOST_CARDS);
  // A missing prizedraw group and an empty one both end in null, so the heading does not stand
  // over an empty row.
  return zeroScreenRewards && offers?.length ? <Row offers={offers} /> : null;
}

function Row({ offers }: { offers: RewardOffer[] }) {
  // With a frame 400 wide and rem(16) at 16, a card is 360 - 32 = 328 wide. The next card then
  // shows at the edge.
  const cardWidth = 0.9 * useFrameSize().width - 2 * rem(16);
  // The distance from the start of one card to the start of the next, 328 + 10 = 338 in that
  // example.
  const interval = cardWidth + GAP;
  const [page, setPage] = useState(0);
  const row = useRef<ScrollView>(null);
  const carousel = useCarousel(row, { interval });

  // The handler stands after the carousel's props, so it replaces an onScroll among them. Rounding
  // changes the page halfway between cards: at an interval of 338, an offset of 160 is still page
  // 0 and 180 is page 1.
  return (
    <View style={styles.section}>
      <View style={[looks.row, styles.margins]}>
        <TextStyles.TitleS role="heading" style={looks.shrink}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleS>
        <Pager total={offers.length} current={page} />
      </View>
      <ScrollView
        ref={row}
        {...carousel}
        // Browsers count from the right with negative numbers.
        onScroll={({ nativeEvent }) => setPage(Math.round(Math.abs(nativeEvent.contentOffset.x) / interval))}
        scrollEventThrottle={16}
        contentContainerStyle={[styles.margins, { gap: GAP }]}
      >
        {offers.map((offer) => (
          <RewardCard key={offer.id} reward={offer} width={cardWidth} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: rem(12) },
  margins: { paddingHorizontal: rem(16) },
});
