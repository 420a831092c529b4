import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { TextStyles } from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { chunk } from 'src/shared/ui/chunk';

/** For the marked parts of messages. */
export const Bold = chunk(TextStyles.CalloutM);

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
