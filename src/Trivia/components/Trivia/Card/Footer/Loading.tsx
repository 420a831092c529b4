import { StyleSheet, View } from 'react-native';
import { loader18Light } from 'assets/lottie/loader18Light';
import { Animation } from 'platform/animation';
import { Colors, rem } from 'src/shared/design';

/** Stands in the footer while what was asked for is on its way. */
export const Loading = () => (
  <View role="progressbar" style={styles.panel}>
    <Animation source={loader18Light} autoPlay loop style={styles.loader} />
  </View>
);

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    height: rem(60),
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
  },
  loader: { width: rem(70), height: rem(30) },
});
