/*
 * Builds the reel for phones on usePaging, whose position the items' styles and useSlot read on
 * the UI thread. React hears of a movement only through useSlot, when the picked slot changes.
 * Area and control pass the gesture and the adjustable props on to plain views.
 */
import { startTransition, useCallback, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePaging } from '../paging/usePaging';
import { toStyle } from '../pose';
import type * as Types from './types';

export type Reel = ReturnType<typeof usePaging>;

/** Phones draw a page beside the movement: the neighbours are enough. */
export const MOST_PAGES = 3;

export const stacking: ViewStyle = {};

export const useReel: Types.UseReel<Reel> = (interval) =>
  usePaging({ count: Infinity, interval, loops: true, oneAtATime: true });

export const useSlot: Types.UseSlot<Reel> = ({ position }, pick) => {
  const [slot, setSlot] = useState(0);
  // As a transition, drawing the new slot gives way to more urgent updates.
  const show = useCallback((next: number) => startTransition(() => setSlot(next)), []);
  const last = useSharedValue(0);
  useAnimatedReaction(
    () => position.get(),
    (now) => {
      const next = pick(now, last.get());
      if (next === last.get()) return;
      // Set before React hears of it, so the following frames compare with the new slot and don't
      // schedule it again.
      last.set(next);
      scheduleOnRN(show, next);
    },
  );
  return slot;
};

/**
 * A finger that strays 10 points up or down before the drag begins is left to vertical scrolling.
 */
export const ReelArea: Types.ReelArea<Reel> = ({ reel, enabled, ...props }) => (
  <GestureDetector gesture={reel.gesture.enabled(enabled).failOffsetY([-10, 10])}>
    <View {...props} />
  </GestureDetector>
);

export const ReelControl: Types.ReelControl<Reel> = ({ reel, enabled, ...props }) => (
  <View {...props} {...(enabled && reel.adjustable)} />
);

export const ReelItem: Types.ReelItem<Reel> = ({ reel: { position }, slot, getPose, style, ...props }) => {
  const posed = useAnimatedStyle(() => {
    // At position 3.5, slot 5 gets the pose for 1.5, and slot 9 the one for 2.
    const pose = getPose(clamp(slot - position.get(), -2, 2));
    return { ...toStyle(pose), zIndex: Math.round(pose.zIndex ?? 0) };
  });
  return <Animated.View {...props} style={[style, posed]} />;
};
