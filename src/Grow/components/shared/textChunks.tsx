import { Children, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Colors, TextStyles } from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { chunk } from 'src/shared/ui/chunk';

/** For the marked parts of messages, in the size of the text around it: a fitted line shrinks as a whole. */
export const boldLook = { ...TextStyles.BoldFont, color: Colors.white };
export const Bold = chunk(Text, boldLook);

/** For an amount within a sentence: the token's sign and its figure stay on one line. */
export function amountChunk(...look: Parameters<typeof chunk>) {
  const draw = chunk(...look);
  return (parts: ReactNode) =>
    draw(Children.map(parts, (part) => (typeof part === 'string' ? part.replaceAll(' ', '\u00A0') : part)));
}

/** Underlined, in the style of the text around it. */
export const linkTo = (url: string | undefined) =>
  function Link(chunks: ReactNode) {
    return (
      <Text role="link" onPress={() => url && void openUrl(url)} style={styles.link}>
        {chunks}
      </Text>
    );
  };

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
