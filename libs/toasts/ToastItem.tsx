import { memo, useCallback, useEffect, useLayoutEffect, useRef, type ComponentType } from 'react';
import type { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { rem } from 'libs/design-kit/units';
import { announceToast } from './announceToast';
import { useToast } from './ToastContext';
import type { ToastEntry } from './toastEntries';
import { EXIT_DURATION } from './toastMotion';
import { ToastView, type ToastViewProps } from './ToastView';

export const TOAST_GAP = rem(4);
const ROOM_DURATION = 250;

interface ToastItemProps {
  entry: ToastEntry;
  /** Older toasts lie above newer ones, which pass under them on their way in. */
  zIndex: number;
  remove: (key: string) => void;
}

/** One toast in its container's column. */
export const ToastItem = memo(function ToastItem({ entry, zIndex, remove }: ToastItemProps) {
  const { key, isLeaving } = entry;
  const { toast, container, ...record } = entry.toast;
  const { id, onHide } = record;
  const Content = toast as ComponentType<Record<string, unknown>>;
  const Container = (container ?? ToastView) as ComponentType<ToastViewProps>;

  const controller = useToast();
  const dismiss = useCallback(() => {
    controller.hide(id);
    onHide?.();
  }, [controller, id, onHide]);

  useEffect(() => announceToast(entry.toast), [entry.toast]);

  // The clock removes it: in a hidden tab, for instance, an animation reports no end.
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => remove(key), EXIT_DURATION);
    return () => clearTimeout(timer);
  }, [isLeaving, key, remove]);

  const { ref, room } = useRoom(isLeaving);
  return (
    <Animated.View ref={ref} pointerEvents="box-none" style={[{ zIndex }, room]}>
      <Container
        duration={record.duration}
        isLeaving={isLeaving}
        onHide={dismiss}
        onPress={record.onPress}
        onShow={record.onShow}
        position={record.position}
      >
        <Content {...record} onHide={dismiss} />
      </Container>
    </Animated.View>
  );
});

/** Lets the neighbours make room for a toast that comes, and close up behind one that leaves. */
function useRoom(isLeaving: boolean) {
  const ref = useRef<View>(null);
  const height = useSharedValue(0);
  const share = useSharedValue(0);
  useLayoutEffect(() => {
    height.set((ref.current?.getBoundingClientRect().height ?? 0) + TOAST_GAP);
    share.set(withTiming(isLeaving ? 0 : 1, { duration: ROOM_DURATION }));
  }, [isLeaving, height, share]);
  const room = useAnimatedStyle(() => ({ marginBottom: (share.get() - 1) * height.get() }));
  return { ref, room };
}
