/*
 * Builds the jar carousel: restake and claim parts on top, then a draggable area with pictures,
 * dots and cards. One reel holds the position, and the ring translates its slots into entries, so
 * the three layers stay together without passing positions to each other. The cards wait for two
 * layout measurements, because their resting height is the space left under the pictures.
 */
import { memo, useMemo } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import glow from 'assets/images/grow/carousel_glow.webp';
import starsLeft from 'assets/images/grow/stars_left.webp';
import starsRight from 'assets/images/grow/stars_right.webp';
import { clipped } from 'platform/clipping';
import { useFrameSize } from 'platform/frame';
import { MOST_PAGES, ReelArea, ReelControl, useReel, useSlot, type Reel } from 'platform/reel';
import { useCanGrow } from '../../../hooks/useCanGrow';
import type { Jar, LegacyDeposit } from '../../../model/records';
import { rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { jarCreation } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Pager } from 'src/shared/ui/Pager';
import { looks } from '../../shared/looks';
import { Claimable } from '../Claimable';
import { Restakable } from '../Restakable';
import { CarouselItem } from './CarouselItem';
import { JarsCarousel } from './JarsCarousel';
import { arrivedAt, indexAt, nearest, placesAround, useRing, type Ring } from './ring';

const messages = {
  jars: { id: 'Grow.components.Grow.Carousel.Carousel.jars', defaultMessage: 'Jars' },
};

interface Props {
  jars: readonly (Jar | LegacyDeposit)[];
}

/** At least the page in view and its neighbours. */
const PAGES = { least: 3, most: MOST_PAGES };

/**
 * Restakable and Claimable stand outside the reel area, so they do not move with the pages.
 */
export const Carousel = ({ jars }: Props) => (
  <View style={looks.fill}>
    <Restakable />
    <Claimable />
    <Layers jars={jars} />
  </View>
);

/** Pictures, dots and cards all follow one position, and that follows the finger. */
function Layers({ jars }: Props) {
  const { width } = useFrameSize();
  const [area, onAreaLayout] = useOnLayout();
  const [pictures, onPicturesLayout] = useOnLayout();
  // The resting height of a card. An area of 600 with pictures of 250 leaves 600 - 250 - 32 = 318,
  // taking rem(32) as 32. Until the pictures are measured it is 0, and no card is drawn at 0 or
  // less.
  const snapPoint = pictures.height > 0 ? area.height - pictures.height - rem(32) : 0;

  // The leading undefined is the page for a new jar, so there is at least one entry even without
  // jars. Memoised so that the ring sees a new list only when the jars change.
  const entries = useMemo(() => [undefined, ...jars], [jars]);
  const reel = useReel(width);
  // Follows arrivedAt, where Dots follows nearest: the cards and the dots may switch at different
  // moments of one drag.
  const slot = useSlot(reel, arrivedAt);
  const { ring, jumpToNewJar } = useRing(entries, slot);

  const { createJar } = useDestinations();
  // A user who cannot grow yet is taken to the new jar page instead of the creation flow.
  const { canGrow } = useCanGrow();
  // The first card tells what is missing.
  const createNewJar = canGrow ? createJar : jumpToNewJar;

  // With no jars there is a single entry and dragging is off. For the cards, a slot of 5 makes 4,
  // 5 and 6 near, and 5 alone active.
  return (
    <ReelArea
      reel={reel}
      enabled={entries.length > 1}
      style={styles.area}
      onLayout={onAreaLayout}
      testID={jarCreation.carousel}
    >
      <Sky />
      <View style={styles.pictures} onLayout={onPicturesLayout}>
        <JarsCarousel ring={ring} reel={reel} shown={slot} />
        <Dots ring={ring} reel={reel} />
      </View>
      {snapPoint > 0 &&
        placesAround(ring, slot, PAGES).map((place) => (
          <CarouselItem
            key={place.key}
            reel={reel}
            slot={place.slot}
            active={place.slot === slot}
            isNear={Math.abs(place.slot - slot) <= 1}
            item={place.entry}
            snapPoint={snapPoint}
            onCreateNewJar={createNewJar}
          />
        ))}
    </ReelArea>
  );
}

/**
 * Reads the reel itself and is memoised, so a change of the nearest page redraws the dots without
 * redrawing the cards.
 */
const Dots = memo(function Dots({ ring, reel }: { ring: Ring; reel: Reel }) {
  // Counts from 0, hence the + 1 in the spoken text: three jars make four entries, and the first
  // page reads '1/4'.
  const current = indexAt(ring, useSlot(reel, nearest));
  const total = ring.entries.length;
  const { formatMessage } = useIntl();
  return (
    <ReelControl
      reel={reel}
      enabled={total > 1}
      aria-label={formatMessage(messages.jars)}
      aria-valuetext={`${current + 1}/${total}`}
      style={styles.control}
    >
      <Pager total={total} current={current} style={styles.dots} testID="jarsPager" />
    </ReelControl>
  );
});

/**
 * Takes no props, so under memo it is not drawn again when Layers is.
 */
const Sky = memo(function Sky() {
  return (
    <View style={styles.sky}>
      <FastImage source={glow} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <FastImage source={starsLeft} style={styles.stars} />
      <FastImage source={starsRight} style={styles.stars} />
    </View>
  );
});

/**
 * The sky lies behind in absolute position and ignores touches, so drags reach the reel area. Its
 * ratio makes it 280 high at a width of 375.
 */
const styles = StyleSheet.create({
  area: { flex: 1, marginTop: rem(8), ...clipped },
  sky: {
    position: 'absolute',
    width: '100%',
    aspectRatio: 375 / 280,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  stars: { width: rem(90), height: rem(200) },
  pictures: { marginTop: rem(16) },
  // The keyboard's ring is drawn around this: it is as wide as the dots.
  control: { alignSelf: 'center', marginTop: rem(4), marginHorizontal: rem(16) },
  dots: { flexWrap: 'wrap', justifyContent: 'center' },
});
