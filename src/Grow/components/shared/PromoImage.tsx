import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import glow from 'assets/images/growV2/bg_glow.webp';
import jars from 'assets/images/growV2/jars_promo.webp';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/** Jars in a glow. What follows it lies over its lower part. */
export const PromoImage = ({ small = false, style }: { small?: boolean; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.block, { marginBottom: -rem(small ? 64 : 128) }, style]}>
    <FastImage source={glow} style={styles.glow} />
    <FastImage source={jars} style={[styles.jars, { width: small ? '80%' : '100%' }]} />
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', pointerEvents: 'none' },
  glow: { position: 'absolute', top: 0, width: '100%', aspectRatio: 375 / 420 },
  jars: { aspectRatio: 375 / 360 },
});
