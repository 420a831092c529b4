/*
 * Fills its parent with a looping animation over a still backdrop, then a dimming veil, then the
 * card. Later siblings paint over earlier ones, so their order matters. Nothing here ends the
 * wait.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import backdrop from 'assets/images/rewards/bg_win_loading.webp';
import { imageFolders } from 'assets/lottie/imageFolders';
import { usersFalling } from 'assets/lottie/usersFalling';
import { Animation } from 'platform/animation';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { ImageBackground } from 'src/shared/ui/FastImage/ImageBackground';
import { LoadingCard } from './LoadingCard';

/**
 * Fully transparent yet tinted, because a gradient also blends the colour: plain `transparent` is
 * a black.
 */
const CLEAR = 'rgba(10, 5, 28, 0)';

/** The entrants rain down while the winners are looked for. */
export function Loading({ imageUrl }: { imageUrl: string }) {
  // Added to the height of each gradient, so that 64 units of fade remain inside the safe area.
  const { top, bottom } = useSafeAreaInsets();

  return (
    <ImageBackground source={backdrop} resizeMode="cover" style={styles.scene}>
      <Animation
        source={usersFalling}
        images={imageFolders.usersFalling}
        autoPlay
        loop
        fit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.veil}>
        <LinearGradient colors={[Colors.darkPurple, CLEAR]} style={{ height: rem(64) + top }} />
        <LinearGradient colors={[CLEAR, Colors.darkPurple]} style={{ height: rem(64) + bottom }} />
      </View>
      <LoadingCard imageUrl={imageUrl} />
    </ImageBackground>
  );
}

/**
 * Centring affects just the card, as the animation and the veil are positioned absolutely.
 */
const styles = StyleSheet.create({
  scene: { flex: 1, justifyContent: 'center' },
  veil: { ...StyleSheet.absoluteFill, justifyContent: 'space-between', backgroundColor: Colors.black30 },
});
