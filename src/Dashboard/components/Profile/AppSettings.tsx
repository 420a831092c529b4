/*
 * Lists the app settings as captioned rows, at present one row that leads to the security screen.
 */
import { FormattedMessage } from 'react-intl';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { profileScreen } from 'src/shared/testIds';
import { Row, Rows } from './Rows';

const messages = {
  title: { id: 'Dashboard.components.Profile.AppSettings.title', defaultMessage: 'App Settings' },
  security: { id: 'Dashboard.components.Profile.AppSettings.security', defaultMessage: 'Security' },
};

export function AppSettings() {
  // 'Security' is a route name and must match the navigator; the visible label comes from
  // `messages` and can change freely.
  const { navigate } = useAppNavigation();
  return (
    <Rows caption={<FormattedMessage {...messages.title} />}>
      <Row onPress={() => navigate('Security')} testID={profileScreen.securityItem}>
        <FormattedMessage {...messages.security} />
      </Row>
    </Rows>
  );
}
