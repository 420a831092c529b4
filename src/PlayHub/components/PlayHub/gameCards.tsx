// The games as a featured section shows them.
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { HeroPromoView } from 'src/Dashboard/components/Dashboard/HeroPromoView';
import { TriviaPromoView } from 'src/Dashboard/components/Dashboard/TriviaPromoView';
import { SpinTheWheelCard } from 'src/SpinTheWeel/Card';
import { PlaySectionType } from '../../config';
import { FeaturedCard } from './FeaturedCard';

/**
 * Given to each game's card as the place where it stands. When a section is passed on to
 * trackGameCard, the press is counted as a hub card click and not under the game's own event.
 */
const section = PlaySectionType.Featured;

export const SpinTheWheelFeaturedCard = memo(function SpinTheWheelFeaturedCard() {
  return (
    <FeaturedCard>
      <SpinTheWheelCard playHubSection={section} style={styles.inPlace} />
    </FeaturedCard>
  );
});

export const HeroFeaturedCard = memo(function HeroFeaturedCard() {
  return (
    <FeaturedCard>
      <HeroPromoView playHubSection={section} style={styles.inPlace} />
    </FeaturedCard>
  );
});

export const TriviaFeaturedCard = memo(function TriviaFeaturedCard() {
  return (
    <FeaturedCard>
      <TriviaPromoView playHubSection={section} style={styles.inPlace} />
    </FeaturedCard>
  );
});

/**
 * FeaturedCard already takes 16 off each side of the frame's width, and the column sets the gaps.
 * Margins of the cards' own would come on top of both.
 */
const styles = StyleSheet.create({
  inPlace: { marginHorizontal: 0, marginVertical: 0 },
});
