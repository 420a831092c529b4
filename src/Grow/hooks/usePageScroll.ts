import { useEffect, useEffectEvent } from 'react';
import type { ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';

/** Props of a list that lies under a navigation bar, and tells how far it is scrolled: not at all, when it comes. */
export function usePageScroll(onScrollOffset: (y: number) => void) {
  const report = useEffectEvent(onScrollOffset);
  useEffect(() => () => report(0), []);
  return {
    bounces: false,
    overScrollMode: 'never',
    showsVerticalScrollIndicator: false,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => onScrollOffset(nativeEvent.contentOffset.y),
    contentContainerStyle: { paddingBottom: useSafeAreaInsets().bottom + rem(20) },
  } satisfies ScrollViewProps;
}
