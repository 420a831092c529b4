import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { openUrl } from 'src/shared/links/openUrl';

/** Words of a text that open an article. Without an address they are plain words. */
export const HelpLink = ({ url, children }: { url?: string; children: ReactNode }) =>
  url ? (
    <Text role="link" onPress={() => void openUrl(url)} style={styles.link}>
      {children}
    </Text>
  ) : (
    children
  );

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
