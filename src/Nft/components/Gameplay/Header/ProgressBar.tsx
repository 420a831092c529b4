import { StyleSheet, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';

/** `progress` runs from 0 to 1. */
export const ProgressBar = ({ progress }: { progress: number }) => (
  <View
    role="progressbar"
    aria-valuemin={0}
    aria-valuemax={100}
    aria-valuenow={Math.round(progress * 100)}
    style={styles.track}
  >
    <LinearGradient
      colors={['rgb(255, 87, 160)', 'rgb(255, 13, 117)']}
      start={leftMiddle}
      end={rightMiddle}
      style={[styles.fill, { width: `${progress * 100}%` }]}
    />
  </View>
);

const styles = StyleSheet.create({
  track: {
    flex: 1,
    borderWidth: 1,
    borderColor: Colors.white10,
    borderRadius: rem(10),
    backgroundColor: 'rgba(255, 255, 255, 0.05)',
    overflow: 'hidden',
  },
  fill: { height: '100%', borderRadius: rem(10) },
});
