/*
 * Picks the bottom toasts of the nearest controller, has them drawn as items and raises the column
 * that holds them. The height comes from the frame, the safe area, the keyboard and the current
 * host, so when one of these moves the offset, the column glides to its new place. Toasts that are
 * sliding out still count as items, so the column goes only after the last of them has left.
 */
import { memo, useEffect, type ComponentType } from 'react';
import { StyleSheet, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type AnimatedProps,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'libs/design-kit/units';
import { useFrameSize } from 'platform/frame';
import { useKeyboardHeight } from 'platform/keyboard';
import { OS } from 'platform/os';
import { getBottomOffset } from './getBottomOffset';
import { useLastActiveHost } from './HostsContext';
import type { ShownToast } from './ToastController';
import { useGetToasts } from './ToastContext';
import { TOAST_GAP } from './ToastItem';
import { useToastItems } from './useToastItems';

/**
 * Stands outside the component to stay one function. Made anew in each render, it would give a new
 * array each time, and useToastItems would set its state without end.
 */
const selectBottom = (toasts: readonly ShownToast[]) =>
  toasts.filter(({ position }) => position === 'bottom');

const BottomContainerView = ({ style, ...props }: AnimatedProps<ViewProps>) => (
  // As a style "box-none" means nothing to the browser's animated views.
  <Animated.View {...props} pointerEvents="box-none" style={[styles.container, style]} />
);

interface BottomToastsContainerProps {
  Component?: ComponentType<AnimatedProps<ViewProps>>;
  style?: StyleProp<ViewStyle>;
}

/** Draws the bottom toasts above the current host or the keyboard, whichever is higher. */
export const BottomToastsContainer = memo(function BottomToastsContainer({
  Component = BottomContainerView,
  style,
}: BottomToastsContainerProps) {
  const items = useToastItems(useGetToasts(selectBottom));
  const lift = useLift();
  if (items.length === 0) return null;
  return <Component style={[lift, style]}>{items}</Component>;
});

function useLift() {
  const { height } = useFrameSize();
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const hostTop = useLastActiveHost()?.rect?.y;
  // On Android with a height of 800, an inset of 20 and a host at 700, this is 800 - 700 + 20 =
  // 120. Until the host is measured, hostTop is undefined and the inset or the keyboard decides.
  const offset = getBottomOffset(OS, { height, bottom, keyboardHeight, hostTop });

  // Starts at the offset itself, so a container that mounts is in place at once.
  const lift = useSharedValue(offset);
  useEffect(() => lift.set(withTiming(offset, { duration: 200 })), [lift, offset]);
  return useAnimatedStyle(() => ({ transform: [{ translateY: -lift.get() }] }));
}

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: rem(4),
    zIndex: 1,
    gap: TOAST_GAP,
  },
});
