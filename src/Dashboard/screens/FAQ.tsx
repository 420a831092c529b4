/*
 * Shows the FAQ web page below a back bar. As long as the internal links give no address for it,
 * the back bar stands alone, because the web view needs a url.
 */
import { StyleSheet, View } from 'react-native';
import { WebView } from 'platform/webView';
import { rem } from 'src/shared/design';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { BackBar } from '../components/BackBar';

/** The same in every language. */
const TITLE = 'FAQ';

export function FAQ() {
  const { faq } = useInternalLinks();
  return (
    <View style={styles.screen}>
      <BackBar title={TITLE} />
      {!!faq && <WebView url={faq} title={TITLE} style={styles.page} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, marginTop: rem(16) },
});
