import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrameSize } from 'platform/frame';
import { rem } from '../units';
import { NAV_BAR_HEIGHT, NAV_BAR_SMALL_HEIGHT } from './navBarHeight';

interface BarLayoutProps {
  left: ReactNode;
  title: ReactNode;
  right: ReactNode;
  isSmall: boolean;
  /** Set where the bar does not begin at the top of the window. */
  ignoreSafeArea?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  leftTestID?: string;
  rightTestID?: string;
}

/** A bar whose title stays in the middle, however wide the things at its sides are. */
export function BarLayout({
  left,
  title,
  right,
  isSmall,
  ignoreSafeArea = false,
  style,
  testID,
  leftTestID,
  rightTestID,
}: BarLayoutProps) {
  const { top } = useSafeAreaInsets();
  const [leftWidth, measureLeft] = useWidth();
  const [rightWidth, measureRight] = useWidth();
  // On a narrow phone a title would rather come closer to the buttons than shrink beyond reading.
  const gap = useFrameSize().width < 375 ? rem(24) : rem(48);
  const isMeasured = leftWidth >= 0 && rightWidth >= 0;
  const titleInset = isMeasured ? Math.max(leftWidth, rightWidth) + gap : rem(80);
  const marginTop = ignoreSafeArea ? 0 : top;
  return (
    <View style={[styles.bar, isSmall ? styles.small : styles.normal, style, { marginTop }]} testID={testID}>
      <View onLayout={measureLeft} testID={leftTestID}>
        {left}
      </View>
      <View style={[styles.title, { start: titleInset, end: titleInset }]}>{title}</View>
      <View onLayout={measureRight} testID={rightTestID}>
        {right}
      </View>
    </View>
  );
}

/** The width that the last layout gave a view; -1 before the first. */
function useWidth() {
  const [width, setWidth] = useState(-1);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return [width, measure] as const;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: rem(16),
  },
  normal: { height: NAV_BAR_HEIGHT },
  small: { height: NAV_BAR_SMALL_HEIGHT },
  // Taken out of the row, so that the sides can't push it away from the middle.
  title: { position: 'absolute', height: 32, justifyContent: 'center' },
});
