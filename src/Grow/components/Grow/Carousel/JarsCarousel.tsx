import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { interpolate } from 'react-native-reanimated';
import jarEmpty from 'assets/images/grow/jar_empty_new.webp';
import jarFilled from 'assets/images/grow/jar_filled.webp';
import { useFrameSize } from 'platform/frame';
import { MOST_PAGES, ReelItem, useSlot, type Reel } from 'platform/reel';
import type { GetPose } from 'platform/reel/types';
import { isLegacyDeposit } from 'src/Grow/model/legacy';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { nearest, placesAround, type Entry, type Ring } from './ring';

/** Five are all that can show around one slot. */
const PICTURES = { least: 5, most: Math.max(5, MOST_PAGES) };

function getPicture(entry: Entry) {
  if (!entry) return jarEmpty;
  const uri = (isLegacyDeposit(entry) ? entry.deposit_option : entry.product)?.second_image;
  return uri ? { uri } : jarFilled;
}

/** The jar in view stands in front; its neighbours look out from behind it. */
export const JarsCarousel = memo(function JarsCarousel({ ring, reel }: { ring: Ring; reel: Reel }) {
  const { width } = useFrameSize();
  // Two jars pass each other half way.
  const front = useSlot(reel, nearest);
  const getPose = useCallback(
    (offset: number) => {
      'worklet';
      const distance = Math.abs(offset);
      return {
        onward: Math.sign(offset) * interpolate(distance, [0, 1, 2], [0, width / 4, 0]),
        down: interpolate(distance, [0, 1], [10, 5]),
        scale: interpolate(distance, [0, 1], [1, 0.7]),
        opacity: interpolate(distance, [1, 2], [1, 0], 'clamp'),
      };
    },
    [width],
  );

  return (
    <View style={[styles.row, { height: width / 2 }]} aria-hidden>
      {placesAround(ring, front, PICTURES).map(({ key, slot, entry }) => (
        <JarsCarouselItem
          key={key}
          zIndex={Math.max(0, 2 - Math.abs(slot - front))}
          {...{ reel, slot, entry, getPose }}
        />
      ))}
    </View>
  );
});

interface ItemProps {
  reel: Reel;
  slot: number;
  entry: Entry;
  getPose: GetPose;
  zIndex: number;
}

const JarsCarouselItem = memo(function JarsCarouselItem({ entry, zIndex, ...place }: ItemProps) {
  return (
    <ReelItem {...place} style={[StyleSheet.absoluteFill, { zIndex }]}>
      <JarPicture entry={entry} />
    </ReelItem>
  );
});

const JarPicture = memo(function JarPicture({ entry }: { entry: Entry }) {
  return (
    <FastImage source={getPicture(entry)} resizeMode="contain" style={styles.picture} testID="jarPicture" />
  );
});

const styles = StyleSheet.create({
  row: { pointerEvents: 'none' },
  picture: { height: '90%' },
});
