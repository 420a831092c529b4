import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { getSelectedQuestContainer } from '../../store/learnSelectors';

export const COVER_HEIGHT = rem(320);

/** The scroll over which it darkens. */
const DARKENING = 200;

/** The style of a shade that comes as the page covers the cover. */
export const useDarkening = (offset: SharedValue<number>) =>
  useAnimatedStyle(() => ({ opacity: interpolate(offset.get(), [0, DARKENING], [0, 1], 'clamp') }));

/** Lies behind a quest. It grows while the page is pulled down, and darkens as the page covers it. */
export function Cover({ offset }: { offset: SharedValue<number> }) {
  const image = useAppSelector(getSelectedQuestContainer)?.quest.image;
  const growing = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(offset.get(), [-COVER_HEIGHT, 0], [4, 1], 'clamp') }],
  }));
  const darkening = useDarkening(offset);
  return (
    <Animated.View style={[styles.cover, growing]}>
      <FastImage source={{ uri: image }} aria-hidden style={StyleSheet.absoluteFill} />
      <Animated.View style={[StyleSheet.absoluteFill, styles.dark, darkening]} />
      <LinearGradient
        colors={['rgba(10, 5, 28, 0)', Colors.darkPurple]}
        locations={[0, 0.5]}
        style={styles.fade}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, width: '100%', height: COVER_HEIGHT, pointerEvents: 'none' },
  dark: { backgroundColor: Colors.darkPurple },
  fade: { position: 'absolute', bottom: rem(-100), width: '100%', height: rem(200) },
});
