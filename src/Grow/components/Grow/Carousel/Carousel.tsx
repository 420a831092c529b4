import { memo, useMemo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import glow from 'assets/images/grow/carousel_glow.webp';
import starsLeft from 'assets/images/grow/stars_left.webp';
import starsRight from 'assets/images/grow/stars_right.webp';
import { useFrameSize } from 'platform/frame';
import { useCanGrow } from 'src/Grow/hooks/useCanGrow';
import type { Jar, LegacyDeposit } from 'src/Grow/model/records';
import { rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { usePaging } from 'src/shared/hooks/usePaging';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { jarCreation } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Pager } from 'src/shared/ui/Pager';
import { wrap } from 'src/utils/lists';
import { looks } from '../../shared/looks';
import { Claimable } from '../Claimable';
import { Restakable } from '../Restakable';
import { CarouselItem } from './CarouselItem';
import { JarsCarousel } from './JarsCarousel';
import { entryAt, indexAt, slotsAround, useRing, useSlot, type Ring } from './ring';

interface Props {
  jars: readonly (Jar | LegacyDeposit)[];
}

/** The page in view and its neighbours. The view of a page that is left behind serves the next one ahead. */
const PAGES = [-1, 0, 1];

/** Cards change only once the last one is out of sight: drawing them takes no frame from the movement. */
function arrivedAt(position: number, slot: number) {
  'worklet';
  return Math.abs(position - slot) > 0.995 ? Math.round(position) : slot;
}

function nearest(position: number) {
  'worklet';
  return Math.round(position);
}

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
  const snapPoint = pictures.height > 0 ? area.height - pictures.height - rem(32) : 0;

  const entries = useMemo(() => [undefined, ...jars], [jars]);
  const { position, gesture, adjustable } = usePaging({
    count: entries.length,
    interval: width,
    loops: true,
    oneAtATime: true,
  });
  const slot = useSlot(position, arrivedAt);
  const { ring, jumpTo } = useRing(entries, slot);

  const { createJar } = useDestinations();
  const { canGrow } = useCanGrow();
  // The first card tells what is missing.
  const createNewJar = canGrow ? createJar : () => jumpTo(0);

  return (
    <GestureDetector gesture={gesture.enabled(entries.length > 1).failOffsetY([-10, 10])}>
      <View style={styles.area} onLayout={onAreaLayout} testID={jarCreation.carousel}>
        <Sky />
        <View style={styles.pictures} onLayout={onPicturesLayout}>
          <JarsCarousel ring={ring} position={position} />
          <Dots ring={ring} position={position} {...(entries.length > 1 && adjustable)} />
        </View>
        {snapPoint > 0 &&
          slotsAround(ring, slot, PAGES)
            .sort((a, b) => wrap(a, PAGES.length) - wrap(b, PAGES.length))
            .map((page) => (
              <CarouselItem
                key={wrap(page, PAGES.length)}
                slot={page}
                position={position}
                active={page === slot}
                item={entryAt(ring, page)}
                snapPoint={snapPoint}
                onCreateNewJar={createNewJar}
              />
            ))}
      </View>
    </GestureDetector>
  );
}

function Dots({ ring, position, ...props }: ViewProps & { ring: Ring; position: SharedValue<number> }) {
  const current = indexAt(ring, useSlot(position, nearest));
  const total = ring.entries.length;
  return (
    <View {...props} aria-valuetext={`${current + 1}/${total}`}>
      <Pager total={total} current={current} style={styles.dots} testID="jarsPager" />
    </View>
  );
}

const Sky = memo(function Sky() {
  return (
    <View style={styles.sky}>
      <FastImage source={glow} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <FastImage source={starsLeft} style={styles.stars} />
      <FastImage source={starsRight} style={styles.stars} />
    </View>
  );
});

const styles = StyleSheet.create({
  area: { flex: 1, marginTop: rem(8), overflow: 'hidden' },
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
  dots: { flexWrap: 'wrap', justifyContent: 'center', marginTop: rem(4), marginHorizontal: rem(16) },
});
