import { useImperativeHandle, type Ref } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  Reanimated3DefaultSpringConfig,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { triggerHaptic } from 'platform/haptics';

export interface SwipeHandle {
  /** Puts the knob back at the start at once and lets the next swipe count. */
  reset(): void;
}

interface Options {
  /** How far the knob can go, and how far the finger must for the swipe to count. */
  travel: number;
  enough: number;
  isRTL: boolean;
  disabled: boolean;
  onSwipe?: () => void;
  onTouchDisabled?: () => void;
  ref?: Ref<SwipeHandle>;
}

const START = 0;
/** The knob follows once the finger has moved this far. */
const SLOP = 5;
/** The knob stops at the start: a spring would swing past it, and come out again a moment later. */
const RETURN = { ...Reanimated3DefaultSpringConfig, overshootClamping: true };

export function useSwipe({ travel, enough, isRTL, disabled, onSwipe, onTouchDisabled, ref }: Options) {
  const offset = useSharedValue(START);
  const isDone = useSharedValue(false);
  const isDragRefused = useSharedValue(false);
  // A drag's own translation starts only where the drag is recognised.
  const touchX = useSharedValue(0);
  const forward = isRTL ? -1 : 1;

  const confirm = () => {
    triggerHaptic('notificationSuccess');
    onSwipe?.();
  };

  const refuse = () => {
    onTouchDisabled?.();
    triggerHaptic('notificationError');
  };

  const finish = () => {
    'worklet';
    // Marked here, on the interface thread: another swipe may come before the logic thread has time for this one.
    isDone.set(true);
    offset.set(withTiming(forward * travel));
    scheduleOnRN(confirm);
  };

  const drag = Gesture.Pan()
    .withTestId('swipe')
    .maxPointers(1)
    .minDistance(SLOP)
    .onBegin(({ absoluteX }) => touchX.set(absoluteX))
    .onStart(() => {
      isDragRefused.set(disabled || isDone.get());
    })
    .onUpdate(({ absoluteX }) => {
      if (isDragRefused.get() || isDone.get()) return;
      offset.set(forward * Math.min(Math.max(forward * (absoluteX - touchX.get()), START), travel));
    })
    .onEnd(({ absoluteX }, isReleased) => {
      if (isDragRefused.get() || isDone.get()) scheduleOnRN(refuse);
      // Only a release confirms, never a drag that the system broke off or whose control was disabled meanwhile.
      else if (isReleased && !disabled && forward * (absoluteX - touchX.get()) >= enough) finish();
      else offset.set(withSpring(START, RETURN));
    });

  const press = () =>
    scheduleOnUI(() => {
      'worklet';
      if (disabled || isDone.get()) scheduleOnRN(refuse);
      else finish();
    });

  useImperativeHandle(ref, () => ({
    reset() {
      isDone.set(false);
      offset.set(START);
    },
  }));

  return { offset, drag, press };
}
