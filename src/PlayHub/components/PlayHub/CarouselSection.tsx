import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useDerivedValue, type SharedValue } from 'react-native-reanimated';
import { PAGING_DIRECTION } from 'platform/paging/feel';
import { usePaging } from 'platform/paging/usePaging';
import { rem } from 'src/shared/design';
import { Pagination } from 'src/shared/ui/Pagination';
import { PlaySectionType, type PlayCard, type PlaySection } from '../../config';
import { HeroCarouselCard } from '../Hero/HeroCarouselCard';
import { RozuCarouselCard } from '../Rozu/RozuCarouselCard';
import { SpinTheWheelCarouselCard } from '../SpinTheWheel/SpinTheWheelCarouselCard';
import { TriviaCarouselCard } from '../Trivia/TriviaCarouselCard';
import { CAROUSEL_CARD_HEIGHT, CAROUSEL_CARD_WIDTH, type AnimationValue } from './CarouselCard';
import { SectionTitle } from './SectionTitle';

/** The way from the middle of a page to that of the next. */
const INTERVAL = CAROUSEL_CARD_WIDTH + 10;

const cards: Partial<Record<PlayCard, ComponentType<{ animationValue: AnimationValue }>>> = {
  SpinTheWheel: SpinTheWheelCarouselCard,
  Hero: HeroCarouselCard,
  Trivia: TriviaCarouselCard,
  Rozu: RozuCarouselCard,
};

/** Cards that are swiped sideways, with their neighbours in view. */
export function CarouselSection({ section }: { section: PlaySection }) {
  const count = section.cards.length;
  const [settled, setSettled] = useState(0);
  const { position, gesture, showPage } = usePaging({
    count,
    interval: INTERVAL,
    oneAtATime: true,
    onSettled: setSettled,
  });
  const current = Math.min(settled, count - 1);

  // A card that goes may have been the one in the middle.
  const [knownCount, setKnownCount] = useState(count);
  if (count !== knownCount) {
    setKnownCount(count);
    if (settled >= count) showPage(count - 1);
  }

  return (
    <View>
      <SectionTitle title={section.title} />
      <GestureDetector gesture={gesture.enabled(count > 1)} touchAction="pan-y">
        <View style={styles.window}>
          {section.cards.map((id, index) => (
            <Page key={`${PlaySectionType.Carousel}-${id}-${index}`} {...{ id, index, position }} />
          ))}
        </View>
      </GestureDetector>
      {count > 1 && (
        <Pagination data={section.cards} currentIndex={current} onPress={showPage} style={styles.marks} />
      )}
    </View>
  );
}

interface PageProps {
  id: PlayCard;
  index: number;
  position: SharedValue<number>;
}

function Page({ id, index, position }: PageProps) {
  const animationValue = useDerivedValue(() => index - position.get());
  const place = useAnimatedStyle(() => {
    const ahead = animationValue.get();
    return {
      transform: [
        { translateX: PAGING_DIRECTION * INTERVAL * ahead },
        { scale: 1 - 0.05 * Math.min(1, Math.abs(ahead)) },
      ],
    };
  });
  const Card = cards[id];
  return (
    <Animated.View style={[styles.page, place]}>
      {Card && <Card animationValue={animationValue} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'center', height: CAROUSEL_CARD_HEIGHT, userSelect: 'none' },
  page: { position: 'absolute', width: CAROUSEL_CARD_WIDTH, height: CAROUSEL_CARD_HEIGHT },
  marks: { marginTop: rem(4) },
});
