import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  LinearTransition,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { locales } from 'platform/locales';
import { OS } from 'platform/os';
import { Colors } from './Colors';
import { rem } from './units';

interface PageControlProps {
  numberOfPages: number;
  currentPage?: number;
  hidesForSinglePage?: boolean;
  pageIndicatorTintColor?: string;
  currentPageIndicatorTintColor?: string;
  indicatorStyle?: StyleProp<ViewStyle>;
  currentIndicatorStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A bar for each page; that of the current one stands out. */
export function PageControl({
  numberOfPages,
  currentPage = 0,
  hidesForSinglePage = false,
  pageIndicatorTintColor = Colors.darkBlue30,
  currentPageIndicatorTintColor = Colors.darkBlue,
  indicatorStyle = styles.round,
  currentIndicatorStyle = styles.round,
  style,
  testID,
}: PageControlProps) {
  if (hidesForSinglePage && numberOfPages === 1) return null;
  const current = Math.min(Math.max(currentPage, 0), numberOfPages - 1);
  return (
    <View style={[styles.row, isTurned && styles.turned, style]} testID={testID}>
      {Array.from({ length: numberOfPages }, (_, page) => (
        <Dot
          key={page}
          active={page === current}
          activeColor={currentPageIndicatorTintColor}
          color={pageIndicatorTintColor}
          style={page === current ? currentIndicatorStyle : indicatorStyle}
        />
      ))}
    </View>
  );
}

interface DotProps {
  active: boolean;
  activeColor: string;
  color: string;
  style?: StyleProp<ViewStyle>;
}

export function Dot({ active, activeColor, color, style }: DotProps) {
  const progress = useSharedValue(active ? 1 : 0);
  useEffect(() => {
    progress.value = withTiming(active ? 1 : 0, { easing: Easing.inOut(Easing.quad) });
  }, [active, progress]);
  const tint = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.value, [0, 1], [color, activeColor]),
  }));
  return <Animated.View layout={resize} style={[styles.dot, tint, style]} />;
}

const resize = LinearTransition.duration(150).easing(Easing.inOut(Easing.quad));
// On Android the pages themselves run from left to right in every language.
const isTurned = OS === 'android' && locales.isRTL();

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  turned: { transform: [{ rotate: '180deg' }] },
  dot: { flex: 1, height: rem(2), marginEnd: rem(8) },
  round: { borderRadius: rem(6) },
});
