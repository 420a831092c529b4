import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors } from 'src/shared/design';

const CLEAR = 'rgba(10, 5, 28, 0)';

/** Lets the picture under it melt into a dark screen, above and below. */
export const SoftEdges = () => (
  <>
    <LinearGradient colors={[Colors.darkPurple, CLEAR]} style={[styles.shade, styles.upper]} />
    <LinearGradient colors={[CLEAR, Colors.darkPurple]} style={[styles.shade, styles.lower]} />
  </>
);

const styles = StyleSheet.create({
  shade: { position: 'absolute', width: '100%', height: '18%' },
  upper: { top: 0 },
  lower: { bottom: 0 },
});
