/*
 * Draws a fan of jar pictures that follows the reel. The ring gives the slots around the shown
 * one, each slot becomes a memoised reel item, and one shared pose worklet turns an item's offset
 * from the view into its position, size, opacity and stacking. The row takes no touches and is
 * hidden from accessibility, so it is decoration only.
 */
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { interpolate } from 'react-native-reanimated';
import jarEmpty from 'assets/images/grow/jar_empty_new.webp';
import jarFilled from 'assets/images/grow/jar_filled.webp';
import { useFrameSize } from 'platform/frame';
import { PAGING_DIRECTION } from 'platform/paging/feel';
import { MOST_PAGES, ReelItem, stacking, type Reel } from 'platform/reel';
import type { GetPose } from 'platform/reel/types';
import { isLegacyDeposit } from '../../../model/legacy';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { placesAround, type Entry, type Ring } from './ring';

/** Five are all that can show between a slot and its neighbours. */
const PICTURES = { least: 5, most: Math.max(5, MOST_PAGES) };

function getPicture(entry: Entry) {
  if (!entry) return jarEmpty;
  // A legacy deposit carries its picture in deposit_option, a jar in product, which may be absent;
  // without an address the bundled full jar is used.
  const uri = (isLegacyDeposit(entry) ? entry.deposit_option : entry.product)?.second_image;
  return uri ? { uri } : jarFilled;
}

/** The jar in view stands in front; its neighbours look out from behind it. */
export function JarsCarousel({ ring, reel, shown }: { ring: Ring; reel: Reel; shown: number }) {
  const { width } = useFrameSize();
  const getPose = useCallback(
    (offset: number) => {
      'worklet';
      // In a 400-wide frame, a jar at distance 1 sits 100 to the side at scale 0.7; at distance 2
      // it is back at the centre, fully transparent, at scale 0.4, as scale runs on past its
      // range.
      const distance = Math.abs(offset);
      return {
        translateX:
          PAGING_DIRECTION * Math.sign(offset) * interpolate(distance, [0, 1, 2], [0, width / 4, 0]),
        translateY: interpolate(distance, [0, 1], [10, 5]),
        scale: interpolate(distance, [0, 1], [1, 0.7]),
        opacity: interpolate(distance, [1, 2], [1, 0], 'clamp'),
        zIndex: 2 - distance,
      };
    },
    [width],
  );

  return (
    <View style={[styles.row, { height: width / 2 }]} aria-hidden>
      {placesAround(ring, shown, PICTURES).map(({ key, slot, entry }) => (
        <JarsCarouselItem key={key} {...{ reel, slot, entry, getPose }} />
      ))}
    </View>
  );
}

interface ItemProps {
  reel: Reel;
  slot: number;
  entry: Entry;
  getPose: GetPose;
}

/**
 * Memoised, and getPose changes only with the frame width, so with the same reel a turn re-renders
 * just the items whose slot or entry changed.
 */
const JarsCarouselItem = memo(function JarsCarouselItem({ entry, ...place }: ItemProps) {
  return (
    <ReelItem {...place} style={StyleSheet.absoluteFill}>
      <FastImage source={getPicture(entry)} resizeMode="contain" style={styles.picture} testID="jarPicture" />
    </ReelItem>
  );
});

const styles = StyleSheet.create({
  row: { ...stacking, pointerEvents: 'none' },
  picture: { height: '90%' },
});
