/*
 * Lays out the profile: a bar that closes it, then the user, the app settings, the links, the
 * log-out button and the version in one scrolling column. A gradient lies over the bottom edge, so
 * the column fades out behind the tab bar.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { rem } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { general } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { AppSettings } from '../components/Profile/AppSettings';
import { Links } from '../components/Profile/Links';
import { User } from '../components/Profile/User';
import { AppVersion } from '../components/Security/AppVersion';
import { LogOut } from '../components/Security/LogOutButton';

const messages = {
  title: { id: 'Dashboard.screens.Profile.title', defaultMessage: 'My profile' },
};

export function Profile() {
  const { goBack } = useAppNavigation();
  // The account can be missing, and then only the user's part is left out. The settings and the
  // log-out button don't depend on it.
  const account = useAccount();
  // One inset serves both the column's bottom padding and the height of the fade, so at the end of
  // the scroll the last item stands clear of the gradient.
  const tabBarInset = useTabBarInset();
  return (
    <View style={styles.screen}>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.CLOSE}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
        backButtonTestID={general.navigationBarCloseButton}
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: tabBarInset }]}>
        {account && <User account={account} />}
        <AppSettings />
        <Links />
        <View style={styles.end}>
          <LogOut />
          <AppVersion />
        </View>
      </ScrollView>
      <LinearGradient
        colors={['rgba(23, 7, 60, 0)', 'rgb(31, 6, 45)']}
        style={[styles.fade, { height: tabBarInset }]}
      />
    </View>
  );
}

/**
 * The fade comes last and so lies over the column. With pointerEvents 'none' it lets touches
 * through to what is scrolled beneath it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: rem(32), paddingHorizontal: rem(16), paddingTop: rem(16) },
  end: { gap: rem(16) },
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, pointerEvents: 'none' },
});
