/*
 * Draws the promotional picture of the jars over a glow, as decoration that takes no touches. A
 * negative bottom margin lets the next content slide over it, by 128 or, when small, by 64.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import glow from 'assets/images/growV2/bg_glow.webp';
import jars from 'assets/images/growV2/jars_promo.webp';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/** Jars in a glow, which reaches up behind the status bar. What follows it lies over its lower part. */
export const PromoImage = ({ small = false, style }: { small?: boolean; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.block, { marginBottom: -rem(small ? 64 : 128) }, style]}>
    <FastImage source={glow} style={[styles.glow, { top: -useSafeAreaInsets().top }]} />
    <FastImage source={jars} style={[styles.jars, { width: small ? '80%' : '100%' }]} />
  </View>
);

/**
 * The heights follow from the widths: at 375 wide the glow is 420 high and the jars 360, while
 * small jars are 300 wide and 288 high. The glow is positioned absolutely, so the jars alone give
 * the block its height.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', pointerEvents: 'none' },
  glow: { position: 'absolute', width: '100%', aspectRatio: 375 / 420 },
  jars: { aspectRatio: 375 / 360 },
});
