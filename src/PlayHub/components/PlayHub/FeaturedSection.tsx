/*
 * Draws a section of the hub as an optional title over a centred column of cards. Each card id is
 * looked up in a map of components, in the order that the section gives.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { RozivAiFeaturedCard } from 'src/RozivAi/Card/RozivAiFeaturedCard';
import { rem } from 'src/shared/design';
import type { PlayCard, PlaySection } from '../../config';
import { SectionTitle } from './SectionTitle';
import { HeroFeaturedCard, SpinTheWheelFeaturedCard, TriviaFeaturedCard } from './gameCards';

const cards: Partial<Record<PlayCard, ComponentType>> = {
  SpinTheWheel: SpinTheWheelFeaturedCard,
  Hero: HeroFeaturedCard,
  Trivia: TriviaFeaturedCard,
  RozivAi: RozivAiFeaturedCard,
};

export const FeaturedSection = ({ section }: { section: PlaySection }) => (
  <View>
    <SectionTitle title={section.title} />
    <View style={styles.column}>
      {section.cards.map((id, index) => {
        // An id without an entry, such as Rozu, gives undefined here and draws nothing.
        const Card = cards[id];
        return Card && <Card key={`${section.type}-${id}-${index}`} />;
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: rem(16) },
});
