import { useBottomSheet, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Colors } from 'src/shared/design/Colors';

export const DEFAULT_OPACITY = 0.8;
export const DEFAULT_APPEARS_ON_INDEX = 1;
export const DEFAULT_DISAPPEARS_ON_INDEX = 0;
export const DEFAULT_PRESS_BEHAVIOR = 'close';

/** How far a closed sheet's spring may carry it back for a moment, in which it must not catch the next tap. */
const REBOUND = 0.05;

export interface BackdropProps extends BottomSheetBackdropProps {
  /** The sheet's index at which the backdrop is fully shown. */
  appearsOnIndex?: number;
  /** The index at and below which it is gone and lets touches through. */
  disappearsOnIndex?: number;
  opacity?: number;
  /** What a press does to the sheet; "none" leaves it alone. */
  pressBehavior?: 'close' | 'collapse' | 'none';
  onPress?: () => void;
}

export function Backdrop({
  animatedIndex,
  animatedPosition,
  style,
  appearsOnIndex = DEFAULT_APPEARS_ON_INDEX,
  disappearsOnIndex = DEFAULT_DISAPPEARS_ON_INDEX,
  opacity = DEFAULT_OPACITY,
  pressBehavior = DEFAULT_PRESS_BEHAVIOR,
  onPress,
}: BackdropProps) {
  const { close, snapToIndex } = useBottomSheet();
  const [isTouchable, setTouchable] = useState(true);
  const index = useSharedValue(-1);

  // Where the sheet's content changes size the index jumps while the sheet rests; the backdrop must not flicker then.
  useAnimatedReaction(
    () => ({ index: animatedIndex.get(), position: animatedPosition.get() }),
    (now, before) => {
      if (!before || Math.abs(now.position - before.position) >= 0.01) index.set(now.index);
    },
  );

  useAnimatedReaction(
    () => index.get() > disappearsOnIndex + REBOUND,
    (isShown, wasShown) => {
      if (isShown !== wasShown) scheduleOnRN(setTouchable, isShown);
    },
  );

  const dimming = useAnimatedStyle(() => ({
    opacity: interpolate(
      index.get(),
      [-1, disappearsOnIndex, appearsOnIndex],
      [0, 0, opacity],
      Extrapolation.CLAMP,
    ),
  }));

  const press = () => {
    onPress?.();
    if (pressBehavior === 'none') return;
    // A modal sheet has no stop to collapse to.
    if (pressBehavior === 'close' || disappearsOnIndex < 0) close();
    else snapToIndex(disappearsOnIndex);
  };

  return (
    <Animated.View style={[style, styles.layer, dimming, !isTouchable && styles.gone]}>
      <Pressable accessible={false} focusable={false} onPress={press} style={styles.area} testID="backdrop" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: Colors.darkPurple },
  // Never "auto" otherwise: in a browser that would catch taps even while its closed sheet takes none.
  gone: { pointerEvents: 'none' },
  area: { flex: 1 },
});
