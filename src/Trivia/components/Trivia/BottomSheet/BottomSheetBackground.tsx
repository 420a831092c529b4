/*
 * Draws a blurred picture behind a bottom sheet and fades it in and out as it mounts and unmounts.
 * The styles here come after the one passed in, so they win where both set the same property.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Colors, rem } from 'src/shared/design';
import { SuccessBackgroundImage } from 'src/shared/ui/Background/BackgroundImages';

export const BottomSheetBackground = ({ style }: Pick<BottomSheetBackgroundProps, 'style'>) => (
  <Animated.View entering={FadeIn} exiting={FadeOut} style={[style, styles.box]}>
    <SuccessBackgroundImage resizeMode="stretch" blurRadius={10} />
  </Animated.View>
);

const styles = StyleSheet.create({
  box: {
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
    boxShadow: '0 -2px 20px rgba(0, 0, 0, 0.5)',
  },
});
