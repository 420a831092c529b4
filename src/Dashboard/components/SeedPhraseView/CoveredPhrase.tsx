/*
 * Draws a fixed picture of blurred words with an eye and the caller's button over it. The phrase
 * itself is not a prop, so the cover holds no word of it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import eye from 'assets/images/security/eye-opened.webp';
import blurredWords from 'assets/images/security/seed-phrase.webp';
import { rem } from 'src/shared/design';
import { newSecretPhraseScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/** Stands for a phrase, which is not drawn yet. The child is the button that uncovers it. */
export const CoveredPhrase = ({ children }: { children: ReactNode }) => (
  <View style={styles.cover}>
    <FastImage
      source={blurredWords}
      resizeMode="stretch"
      style={styles.words}
      testID={newSecretPhraseScreen.seedPhraseImage}
    />
    <FastImage source={eye} style={styles.eye} testID={newSecretPhraseScreen.eyeIcon} />
    <View>{children}</View>
  </View>
);

/**
 * `words` is absolute, so it fills the cover behind the eye and the button and takes no part in
 * centring them. It adds no height either, which is why the cover sets its own.
 */
const styles = StyleSheet.create({
  cover: { height: rem(427), alignItems: 'center', justifyContent: 'center', gap: rem(16) },
  words: { position: 'absolute', width: '100%', height: '100%', opacity: 0.4 },
  eye: { width: rem(64), height: rem(64) },
});
