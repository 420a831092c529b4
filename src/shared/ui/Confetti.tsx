/*
 * Plays an animation in a layer as large as its parent; the cover fit may draw past the edges, and
 * the hidden overflow cuts that off.
 */
import { StyleSheet, View } from 'react-native';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';

/** Falls once over its parent, and lets touches through. */
export const Confetti = () => (
  <View style={styles.layer}>
    <Animation source={lazyAnimations.confettiOverlay} autoPlay fit="cover" style={StyleSheet.absoluteFill} />
  </View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
