import { StyleSheet, View } from 'react-native';
import background from 'assets/images/hero/background.webp';
import calmBackground from 'assets/images/hero/background_calm.webp';
import { Colors } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/** The game's ground. A calm one has no track, whose lines would run through names and figures. */
export const NftBattleV2Background = ({ isCalm = false }: { isCalm?: boolean }) => (
  <View style={styles.ground}>
    <FastImage
      source={isCalm ? calmBackground : background}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
  </View>
);

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: Colors.darkPurple, pointerEvents: 'none' },
});
