import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import picture from 'assets/images/default_bg.webp';
import { AnimatedVazImage } from 'src/shared/ui/FastImage/AnimatedVazImage';
import { rem } from 'src/shared/design';

/** A blurred picture that comes and goes with the sheet. */
export function BottomSheetBackground({ style, animatedIndex }: BottomSheetBackgroundProps) {
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View style={[style, styles.box]}>
      <AnimatedVazImage
        source={picture}
        resizeMode="stretch"
        blurRadius={10}
        style={[styles.picture, fading]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: rem(16), overflow: 'hidden', boxShadow: '0 -8px 40px rgba(0, 0, 0, 0.3)' },
  // A blurred picture fades at its edges.
  picture: { position: 'absolute', top: '-10%', start: '-10%', width: '120%', height: '120%' },
});
