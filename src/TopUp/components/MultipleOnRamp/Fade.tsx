import { useBottomSheet } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withSpring } from 'react-native-reanimated';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { singleProviderSnapPoint } from '../../hooks/useTopUpNavigationOptions';

const HEIGHT = rem(120);

/** Hints, at the sheet's first stop, that there is more below. */
export function Fade() {
  const { animatedIndex } = useBottomSheet();
  const opacity = useDerivedValue(() => (animatedIndex.get() <= 0 ? 1 : 0));
  const fading = useAnimatedStyle(() => ({ opacity: withSpring(opacity.get()) }));
  return (
    <Animated.View style={[styles.fade, fading]}>
      <LinearGradient colors={['rgba(10, 5, 28, 0)', Colors.darkPurple]} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fade: {
    position: 'absolute',
    top: singleProviderSnapPoint - HEIGHT,
    start: 0,
    end: 0,
    height: HEIGHT,
    pointerEvents: 'none',
  },
});
