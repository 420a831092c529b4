/*
 * Shows the web page with help for login problems inside the app, under a bar with the same title.
 */
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { WebView } from 'platform/webView';
import { rem } from 'src/shared/design';
import { defaultInternalLinks } from 'src/shared/links/defaultLinks';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { BackBar } from '../components/BackBar';

const messages = {
  title: { id: 'Authentication.screens.LoginHelp.title', defaultMessage: 'Login Issues' },
};

export function LoginHelp() {
  const { formatMessage } = useIntl();
  // The default applies when the table has no loginHelp, so the web view gets an address before
  // any table has supplied one.
  const { loginHelp = defaultInternalLinks.loginHelp } = useInternalLinks();
  return (
    <>
      <BackBar title={messages.title} />
      <WebView url={loginHelp} title={formatMessage(messages.title)} style={styles.page} />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, marginTop: rem(16) } });
