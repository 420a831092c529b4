/*
 * Draws a strip of small, centred, faint capitals to close off a card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';

export const CardFooter = ({ children }: { children: ReactNode }) => (
  <View style={styles.footer}>
    <TextStyles.FootnoteCaps style={styles.text}>{children}</TextStyles.FootnoteCaps>
  </View>
);

/**
 * The strip has no rounded corners, so it relies on the card around it to clip them.
 */
const styles = StyleSheet.create({
  footer: { paddingVertical: rem(8), paddingHorizontal: rem(16), backgroundColor: Colors.white5 },
  text: { color: Colors.white60, textAlign: 'center' },
});
