import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Colors } from 'src/shared/design';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { Loading } from 'src/shared/ui/Loading/Loading';

/**
 * Covers its screen while something is under way. What fades out stays for a moment, and would take a touch that is
 * meant for the control below: so a layer that leaves at once keeps the touches off.
 */
export const Loader = () => (
  <>
    <Animated.View entering={FadeIn} style={styles.shield} />
    <Animated.View entering={FadeIn} exiting={FadeOut} role="progressbar" style={styles.cover}>
      <BackgroundImage />
      <Loading />
    </Animated.View>
  </>
);

const shield = { ...StyleSheet.absoluteFill, backgroundColor: Colors.darkPurple };

const styles = StyleSheet.create({
  shield,
  cover: { ...shield, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
