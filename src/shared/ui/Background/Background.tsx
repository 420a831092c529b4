import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors } from 'src/shared/design/Colors';
import { BackgroundImage } from './BackgroundImages';

/** The app's ground. Screens of a stack stand on it without drawing it themselves. */
export const Background = memo(function Background({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.ground, style]}>
      <BackgroundImage />
      <LinearGradient colors={['rgba(23, 7, 60, 0)', 'rgba(31, 6, 45, 0.5)']} style={styles.shade} />
    </View>
  );
});

const styles = StyleSheet.create({
  // Phones take a parent's padding off a height in percent.
  ground: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Colors.darkPurple,
    pointerEvents: 'none',
  },
  shade: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 207 / 61 },
});
