import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Colors } from 'src/shared/design';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { Loading } from 'src/shared/ui/Loading/Loading';

/** Covers its screen while something is under way. */
export const Loader = () => (
  <Animated.View entering={FadeIn} exiting={FadeOut} role="progressbar" style={styles.cover}>
    <BackgroundImage />
    <Loading />
  </Animated.View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.darkPurple,
  },
});
