import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { TAB_BAR_HEIGHT, TAB_BAR_MARGIN } from 'src/shared/navigation/tabBar';

/** Moves the bar out of the way while a screen is pushed over its tab's first one. */
export function useTabBarStyle(nestedIndex: number, isAnimated: boolean, hidesWhenPushed: boolean) {
  const distance = useSafeAreaInsets().bottom + rem(TAB_BAR_MARGIN + TAB_BAR_HEIGHT);
  const target = hidesWhenPushed && nestedIndex > 0 ? 1 : 0;
  const gone = useSharedValue(target);

  useEffect(() => {
    gone.set(isAnimated ? withTiming(target, { duration: 250, easing: Easing.ease }) : target);
  }, [gone, isAnimated, target]);

  // A bar that has left is not drawn: its shadow would stay on the screen.
  return useAnimatedStyle(() => ({
    display: gone.get() === 1 ? 'none' : 'flex',
    transform: [{ translateY: gone.get() * distance }],
  }));
}
