/*
 * Lays two coin animations side by side over the screen, one for each rival. Neither plays by
 * itself: their refs go to the stakes object, whose holder can drive them. Touches pass through
 * the layer.
 */
import { StyleSheet, View } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { rem } from 'src/shared/design';
import type { Stakes } from '../../hooks/useStakes';

/** The way of both stakes into the jar, over the whole screen. */
export const FlyingCoins = ({ stakes }: { stakes: Stakes }) => (
  <View style={styles.layer}>
    <Animation
      ref={stakes.setUserCoinsFlyingRef}
      source={lazyAnimations.coinsFlying}
      images={imageFolders.coinsFlying}
      style={[styles.half, styles.user]}
    />
    <Animation
      ref={stakes.setOpponentCoinsFlyingRef}
      source={lazyAnimations.coinsFlyingTall}
      images={imageFolders.coinsFlying}
      style={[styles.half, styles.opponent]}
    />
  </View>
);

/**
 * Transforms build on each other in the order listed. The user's shift comes after the scale, so
 * -60 and 70 move it by -48 and 56, while the opponent's shift counts in full.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: rem(160),
    flexDirection: 'row',
    // Rivals stand on the same sides in every language.
    direction: 'ltr',
    pointerEvents: 'none',
  },
  half: { flex: 1 },
  user: { transform: [{ scale: 0.8 }, { translateX: -60 }, { translateY: 70 }, { rotate: '8deg' }] },
  opponent: { transform: [{ translateY: 70 }, { translateX: -60 }, { rotate: '20deg' }] },
});
