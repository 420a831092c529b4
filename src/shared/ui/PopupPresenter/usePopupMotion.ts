import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useFrameSize } from 'platform/frame';
import { ignoreClickAfterDrag } from 'platform/ignoreClickAfterDrag';

const SpringEnterConfig = { damping: 12, stiffness: 120, mass: 0.6 };
const SpringExitConfig = { damping: 16, stiffness: 120, mass: 0.3 };

/** A release further down or faster than this closes the popup. */
const CLOSING_DISTANCE = 150;
const CLOSING_SPEED = 100;
/** Milliseconds without a move after which the finger has come to rest. Browsers keep its last speed. */
const RESTING_TIME = 100;

interface Options {
  bodyHeight: number | undefined;
  onClosed: () => void;
}

/** Moves the popup's body in and out and dims what lies behind it. */
export function usePopupMotion({ bodyHeight, onClosed }: Options) {
  const { height } = useFrameSize();
  // A centred body then lies just below the screen.
  const closedOffset = bodyHeight === undefined ? height : (height + bodyHeight) / 2;
  const offset = useSharedValue(height);
  const dimming = useSharedValue(0);
  const grabbedAt = useSharedValue(0);
  const movedAt = useSharedValue(0);

  // A drag that catches the body on its way out interrupts the run; its release then decides.
  const end = (isFinished?: boolean) => {
    'worklet';
    if (isFinished) scheduleOnRN(onClosed);
  };

  const enter = () => {
    dimming.set(withTiming(1));
    offset.set(closedOffset);
    offset.set(withSpring(0, SpringEnterConfig));
  };

  const leave = () => {
    'worklet';
    dimming.set(withTiming(0));
    offset.set(withTiming(closedOffset, undefined, end));
  };

  /** Hides the popup at once, and puts it back to where the next opening begins. */
  const vanish = () => {
    dimming.set(0);
    offset.set(closedOffset);
  };

  const drag = Gesture.Pan()
    .onStart(() => {
      grabbedAt.set(offset.get());
    })
    .onUpdate(({ translationY }) => {
      movedAt.set(Date.now());
      offset.set(grabbedAt.get() + translationY);
      dimming.set(1 - Math.max(0, translationY) / closedOffset);
    })
    .onEnd(({ translationY, velocityY }, isReleased) => {
      const isMoving = Date.now() - movedAt.get() < RESTING_TIME;
      const isFast = isMoving && velocityY > CLOSING_SPEED;
      const isThrown = isReleased && (translationY > CLOSING_DISTANCE || isFast);
      dimming.set(withTiming(isThrown ? 0 : 1));
      offset.set(
        isThrown ? withSpring(closedOffset, SpringExitConfig, end) : withSpring(0, SpringEnterConfig),
      );
      scheduleOnRN(ignoreClickAfterDrag);
    });

  const tap = Gesture.Tap().onEnd(leave).requireExternalGestureToFail(drag);

  const bodyStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const backdropStyle = useAnimatedStyle(() => ({ opacity: dimming.get() }));

  return { enter, leave, vanish, drag, tap, bodyStyle, backdropStyle };
}
