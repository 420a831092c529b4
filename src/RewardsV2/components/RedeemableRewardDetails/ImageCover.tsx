import { StyleSheet } from 'react-native';
import { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NAV_BAR_HEIGHT } from 'libs/design-kit/NavigationBar/navBarHeight';
import { rem } from 'src/shared/design';
import { AnimatedVazImage } from 'src/shared/ui/FastImage/AnimatedVazImage';

export const COVER_HEIGHT = rem(251);

/** Stays at the top of the screen. It grows while the page is pulled down, and fades as the page covers it. */
export function ImageCover({ imageUrl, offset }: { imageUrl: string; offset: SharedValue<number> }) {
  const fadingWay = COVER_HEIGHT - (useSafeAreaInsets().top + NAV_BAR_HEIGHT);
  const parallax = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, fadingWay], [1, 0], 'clamp'),
    transform: [{ scale: interpolate(offset.get(), [-COVER_HEIGHT, 0], [3, 1], 'clamp') }],
  }));

  return <AnimatedVazImage source={{ uri: imageUrl }} style={[styles.cover, parallax]} />;
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, width: '100%', height: COVER_HEIGHT },
});
