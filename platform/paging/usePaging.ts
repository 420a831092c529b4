import { useMemo } from 'react';
import type { ViewProps } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  clamp,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ignoreClickAfterDrag } from '../ignoreClickAfterDrag';
import { COASTING, PAGING_DIRECTION, SETTLING } from './feel';

/** How much of a pull beyond the first or last page is followed. */
const RESISTANCE = 0.25;

interface Options {
  count: number;
  /** Points from one page to the next. */
  interval: number;
  /** Even a strong fling stops at the next page. */
  oneAtATime?: boolean;
  initialPage?: number;
  /** There is no first or last page: `position` counts on, in both directions. */
  loops?: boolean;
  /** The pages have come to rest on a page. Keep its identity. */
  onSettled?: (page: number) => void;
}

function settleOn(page: number, onSettled?: (page: number) => void): number {
  'worklet';
  return withTiming(page, SETTLING, (hasArrived) => {
    if (hasArrived && onSettled) scheduleOnRN(onSettled, page);
  });
}

/**
 * Whole pages that follow a finger, a mouse or a trackpad. `position` counts them, with fractions while they move, and
 * unlike a scroll view's offset in the same way on every platform and in both reading directions.
 */
export function usePaging({
  count,
  interval,
  oneAtATime = false,
  initialPage = 0,
  loops = false,
  onSettled,
}: Options) {
  const position = useSharedValue(initialPage);
  const start = useSharedValue(0);
  const [first, last] = loops ? [-Infinity, Infinity] : [0, count - 1];

  return useMemo(() => {
    const pagesOf = (distance: number) => {
      'worklet';
      return (-PAGING_DIRECTION * distance) / interval;
    };
    const gesture = Gesture.Pan()
      // Whatever is dragged up or down around the pages wins.
      .activeOffsetX([-10, 10])
      .failOffsetY([-5, 5])
      .enableTrackpadTwoFingerGesture(true)
      .onStart(() => start.set(position.get()))
      .onUpdate(({ translationX }) => {
        const pulled = start.get() + pagesOf(translationX);
        const within = clamp(pulled, first, last);
        position.set(within + (pulled - within) * RESISTANCE);
      })
      .onEnd(({ velocityX }) => {
        const [from, reach] = [Math.round(start.get()), oneAtATime ? 1 : last];
        const target = clamp(
          Math.round(position.get() + pagesOf(velocityX * COASTING)),
          from - reach,
          from + reach,
        );
        const page = clamp(target, first, last);
        position.set(settleOn(page, onSettled));
        scheduleOnRN(ignoreClickAfterDrag);
      });

    const showPage = (page: number) => position.set(settleOn(clamp(page, first, last), onSettled));

    /** For the view that shows the position: screen readers turn the pages there. */
    const adjustable: ViewProps = {
      accessible: true,
      accessibilityRole: 'adjustable',
      accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
      onAccessibilityAction: ({ nativeEvent }) =>
        showPage(Math.round(position.get()) + (nativeEvent.actionName === 'increment' ? 1 : -1)),
    };

    return { position, gesture, adjustable, showPage };
  }, [first, interval, last, oneAtATime, onSettled, position, start]);
}

/** The style that moves a row of pages to a position. */
export const usePagedRow = (position: SharedValue<number>, interval: number) =>
  usePagedItem(position, interval, 0);

/**
 * The style that moves one page by itself, in a row that stands still. Pages that hold something to scroll or to type into
 * need it: Android hands them no touches once their row has moved out of its own bounds.
 */
export const usePagedItem = (position: SharedValue<number>, interval: number, page: number) =>
  useAnimatedStyle(() => ({
    transform: [{ translateX: PAGING_DIRECTION * (page - position.get()) * interval }],
  }));
