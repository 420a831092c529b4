/*
 * Draws the top toasts of the nearest controller in a column below the safe area's top inset. A
 * toast that was hidden stays among the items until its way out is over, and only then can the
 * column go.
 */
import { memo, type ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ShownToast } from './ToastController';
import { useGetToasts } from './ToastContext';
import { TOAST_GAP } from './ToastItem';
import { useToastItems } from './useToastItems';

/**
 * A toast without a position belongs here; one with a position other than top or bottom is drawn
 * by neither container. As in the bottom container, the function must stay the same between
 * renders.
 */
const selectTop = (toasts: readonly ShownToast[]) =>
  toasts.filter(({ position }) => !position || position === 'top');

const TopContainerView = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.container, style]} />
);

interface TopToastsContainerProps {
  Component?: ComponentType<ViewProps>;
  style?: StyleProp<ViewStyle>;
}

export const TopToastsContainer = memo(function TopToastsContainer({
  Component = TopContainerView,
  style,
}: TopToastsContainerProps) {
  const items = useToastItems(useGetToasts(selectTop));
  const { top } = useSafeAreaInsets();
  if (items.length === 0) return null;
  return <Component style={[{ marginTop: top }, style]}>{items}</Component>;
});

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    start: 0,
    end: 0,
    zIndex: 1,
    gap: TOAST_GAP,
    pointerEvents: 'box-none',
  },
});
