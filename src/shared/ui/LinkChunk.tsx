import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TextStyles } from 'src/shared/design';

/** The part of a failure's text that a tap on its toast acts on. */
export const LinkChunk = (chunks: ReactNode) => (
  <TextStyles.Footnote style={styles.link}>{chunks}</TextStyles.Footnote>
);

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
});
