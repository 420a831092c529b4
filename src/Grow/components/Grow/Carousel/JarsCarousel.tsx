import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import jarEmpty from 'assets/images/grow/jar_empty_new.webp';
import jarFilled from 'assets/images/grow/jar_filled.webp';
import { useFrameSize } from 'platform/frame';
import { movedOften } from 'platform/motion';
import { isLegacyDeposit } from 'src/Grow/model/legacy';
import { PAGING_DIRECTION } from 'src/shared/hooks/usePaging';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { wrap } from 'src/utils/lists';
import { entryAt, slotsAround, useSlot, type Entry, type Ring } from './ring';

/** All that can show between one slot and the next. */
const PICTURES = [-1, 0, 1, 2];

function behind(position: number) {
  'worklet';
  return Math.floor(position);
}

function getPicture(entry: Entry) {
  if (!entry) return jarEmpty;
  const uri = (isLegacyDeposit(entry) ? entry.deposit_option : entry.product)?.second_image;
  return uri ? { uri } : jarFilled;
}

/** The jar in view stands in front; its neighbours look out from behind it. */
export function JarsCarousel({ ring, position }: { ring: Ring; position: SharedValue<number> }) {
  const { width } = useFrameSize();
  const slots = slotsAround(ring, useSlot(position, behind), PICTURES);
  return (
    <View style={[styles.row, { height: width / 2 }]} aria-hidden>
      {slots.map((slot) => (
        <JarsCarouselItem
          key={wrap(slot, PICTURES.length)}
          entry={entryAt(ring, slot)}
          {...{ slot, position, width }}
        />
      ))}
    </View>
  );
}

interface ItemProps {
  entry: Entry;
  slot: number;
  position: SharedValue<number>;
  width: number;
}

const JarsCarouselItem = memo(function JarsCarouselItem({ entry, slot, position, width }: ItemProps) {
  const place = useAnimatedStyle(() => {
    const offset = slot - position.get();
    const distance = Math.abs(offset);
    const side = Math.sign(offset) * PAGING_DIRECTION;
    return {
      // Whole numbers only; two jars pass each other half way.
      zIndex: distance < 0.5 ? 2 : distance < 1.5 ? 1 : 0,
      opacity: interpolate(distance, [1, 2], [1, 0], 'clamp'),
      transform: [
        { translateX: side * interpolate(distance, [0, 1, 2], [0, width / 4, 0], 'clamp') },
        { translateY: interpolate(distance, [0, 1], [10, 5]) },
        { scale: interpolate(distance, [0, 1], [1, 0.7]) },
      ],
    };
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, movedOften, place]}>
      <FastImage source={getPicture(entry)} resizeMode="contain" style={styles.picture} testID="jarPicture" />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { pointerEvents: 'none' },
  picture: { height: '90%' },
});
