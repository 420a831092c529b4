import { useEffect, useLayoutEffect, useRef, type ReactNode } from 'react';
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { getFrameSize } from 'platform/frame';
import { entrances, exits, type ToastMotion } from './toastMotion';

// A timer set for longer than this would fire at once.
const LONGEST_TIMER = 2 ** 31 - 1;

export interface ToastViewProps {
  duration?: number | null;
  position?: string;
  entering?: ToastMotion;
  exiting?: ToastMotion;
  /** Hidden already and on its way out: no timer, no taps. */
  isLeaving?: boolean;
  onHide?: () => void;
  onPress?: () => void;
  onShow?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The standard frame of a toast: times it, takes its tap and slides it in and out. */
export function ToastView({
  duration = 4000,
  position,
  entering = entrances[position === 'bottom' ? 'bottom' : 'top'],
  exiting = exits[position === 'bottom' ? 'bottom' : 'top'],
  isLeaving = false,
  onHide,
  onPress,
  onShow,
  testID,
  style,
  children,
}: ToastViewProps) {
  useEffect(() => {
    const isTimed = duration !== null && duration > 0 && duration <= LONGEST_TIMER;
    if (!isTimed || isLeaving || !onHide) return;
    const timer = setTimeout(onHide, duration);
    return () => clearTimeout(timer);
  }, [duration, isLeaving, onHide]);

  useEffect(() => {
    onShow?.();
  }, [onShow]);

  const press = () => {
    onPress?.();
    onHide?.();
  };

  const { ref, slide } = useSlide(entering, exiting, isLeaving);
  // Only the card itself takes touches: a notice that stands lower leaves the bar above it usable.
  const touch = isLeaving ? 'none' : 'box-none';
  return (
    <Pressable
      ref={ref}
      aria-hidden={isLeaving}
      disabled={isLeaving}
      onPress={press}
      role="alert"
      pointerEvents={touch}
      testID={testID}
    >
      <Animated.View pointerEvents={touch} style={[slide, style]}>
        {children}
      </Animated.View>
    </Pressable>
  );
}

function useSlide(entering: ToastMotion, exiting: ToastMotion, isLeaving: boolean) {
  const ref = useRef<View>(null);
  const offset = useSharedValue(farBehind(entering));
  useLayoutEffect(() => {
    if (isLeaving) {
      offset.set(exiting.moveTo(farBehind(exiting)));
      return;
    }
    // It sets out close behind the edge: from further away it would be late and then creep into sight.
    const place = ref.current?.getBoundingClientRect();
    if (place) offset.set(entering.edge === 'top' ? -place.bottom : getFrameSize().height - place.top);
    offset.set(entering.moveTo(0));
  }, [isLeaving, entering, exiting, offset]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return { ref, slide };
}

const farBehind = ({ edge }: ToastMotion) => (edge === 'top' ? -1 : 1) * getFrameSize().height;
