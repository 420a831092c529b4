/*
 * Shows the quiet button that leads to the log-out confirmation. Pressing it navigates to the
 * LogOut screen and nothing more; no state is cleared here.
 */
import { FormattedMessage } from 'react-intl';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { profileScreen } from 'src/shared/testIds';
import { FaintButton } from './FaintButton';

const messages = {
  logOut: { id: 'Dashboard.components.Security.LogOutButton.logOut', defaultMessage: 'Log out' },
};

export function LogOut() {
  const { navigate } = useAppNavigation();
  return (
    <FaintButton onPress={() => navigate('LogOut')} testID={profileScreen.logoutButton}>
      <FormattedMessage {...messages.logOut} />
    </FaintButton>
  );
}
