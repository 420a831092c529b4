/*
 * Shows a centred loader, the logo and a line of text while a login is processed. It has no state
 * or props, so whoever renders it decides when it comes and goes.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { RozivLogo } from './RozivLogo';

const messages = {
  title: {
    id: 'Authentication.components.LoginProcessing.LoginProcessingLayout.title',
    defaultMessage: 'Powering up your wallet',
  },
};

export const LoginProccesingLayout = () => (
  <View role="status" style={styles.column}>
    <Loading style={styles.loader} />
    <RozivLogo />
    <TextStyles.BodyL style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.BodyL>
  </View>
);

/**
 * `flex: 1` makes the column fill its parent, which must have a height of its own for the content
 * to be centred.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: rem(16) },
  loader: { marginBottom: rem(16) },
  title: { marginTop: rem(8), textAlign: 'center' },
});
