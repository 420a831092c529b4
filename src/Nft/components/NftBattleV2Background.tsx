import { StyleSheet, View } from 'react-native';
import background from 'assets/images/hero/background.webp';
import { Colors } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/** The game's ground. */
export const NftBattleV2Background = () => (
  <View style={styles.ground}>
    <FastImage source={background} resizeMode="cover" style={StyleSheet.absoluteFill} />
  </View>
);

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: Colors.darkPurple, pointerEvents: 'none' },
});
