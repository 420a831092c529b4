import { StyleSheet } from 'react-native';
import { recommendedShine } from 'assets/lottie/recommendedShine';
import { Animation } from 'platform/animation';
import { rem } from 'src/shared/design';

/** Sparkles before a word, or mirrored after it. They light up once. */
export const Shine = ({ isMirrored = false }: { isMirrored?: boolean }) => (
  <Animation source={recommendedShine} autoPlay style={[styles.shine, isMirrored && styles.mirrored]} />
);

const styles = StyleSheet.create({
  shine: { width: rem(9), height: rem(16) },
  mirrored: { transform: [{ scaleX: -1 }] },
});
