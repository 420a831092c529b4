/*
 * Shows the account's security options: biometrics, the login methods and further options. The
 * methods come from a query, and while there are none to show, either placeholders or an error
 * with a retry stand below their section. A feature flag chooses between two forms of that
 * section, and presses in it lead to the screens that add, show or remove a method.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import shield from 'assets/images/security/security_roziv_shield.webp';
import { analytics } from 'src/shared/analytics/analytics';
import { profileEvent } from 'src/shared/analytics/profileEvents';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { magicKeysMigrationMetatx } from 'src/shared/store/config/sharedFlags';
import { securityScreen } from 'src/shared/testIds/securityScreen';
import { AmountPlaceholder } from 'src/shared/ui/AmountPlaceholder';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { ErrorFace } from 'src/shared/ui/StateFace';
import { BiomethicsCard } from '../components/Security/BiometricsCard';
import { CollapsableSecurityMethods } from '../components/Security/CollapsableSecurityMethods';
import { OtherOptions } from '../components/Security/OtherOptions';
import { SecurityMethods } from '../components/Security/SecurityMethods';
import { securityApi, type AuthenticationMethod } from '../store/security/securityApi';

/**
 * The body holds the placeholder {br}, which an ordinary FormattedMessage would need a value for.
 * It is rendered through FlowingMessage, and a translation should keep the placeholder.
 */
const messages = {
  title: { id: 'Dashboard.screens.Security.title', defaultMessage: 'Security' },
  heading: { id: 'Dashboard.screens.Security.heading', defaultMessage: 'Account security' },
  body: {
    id: 'Dashboard.screens.Security.body',
    defaultMessage: 'Set up and manage your preferred options{br}to protect and access your wallet',
  },
};

export function Security() {
  const { navigate, goBack } = useAppNavigation();
  const bottom = useTabBarInset();
  // RTK Query keeps the last data during a refetch, so methods that were read once stay on screen
  // while they are read again.
  const { data, isFetching, isError, refetch } = securityApi.useGetAuthMethodsQuery();
  // An empty answer counts as a failure.
  const methods = data ?? undefined;
  // With the flag on, the collapsable section gets only the methods and the way to add a key.
  // Showing and removing a single method are wired up just for the other form.
  const isRelayed = useFeatureFlag(magicKeysMigrationMetatx);

  const addMagicKey = () => {
    analytics.trackEvent(profileEvent.ITEM_CLICKED, { item: 'add_magic_key' });
    navigate('AddMagicKey');
  };
  // Analytics gets no more than the type of the method, while the next screen gets the whole
  // object and needn't look it up. Removal works the same way.
  const showMethod = (method: AuthenticationMethod) => {
    analytics.trackEvent(securityEvent.SECMETHOD_CLICKED, { method: method.type });
    navigate('SecretPhrase', { method });
  };
  const removeMethod = (method: AuthenticationMethod) => {
    analytics.trackEvent(securityEvent.SECMETHOD_REMOVAL_CLICKED, { method: method.type });
    navigate('RemoveMagicKey', { method });
  };

  // The part after the methods has three cases. With methods, even an empty list, it shows
  // nothing. Without them, an error or a finished fetch gives the error face; this catches a null
  // answer, which ends the fetch without isError. A fetch still under way without an error gives
  // two placeholder rows. The biometrics card and the other options are there in every case.
  return (
    <View style={styles.screen}>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(30) }]}
        testID={securityScreen.securityScreenScrollView}
      >
        <View style={styles.header}>
          <FastImage source={shield} style={styles.shield} />
          <TextStyles.TitleM role="heading" style={styles.heading}>
            <FormattedMessage {...messages.heading} />
          </TextStyles.TitleM>
          <TextStyles.BodyS style={styles.body}>
            <FlowingMessage {...messages.body} />
          </TextStyles.BodyS>
        </View>
        <BiomethicsCard />
        {isRelayed ? (
          <CollapsableSecurityMethods securityMethods={methods} onAddMagicKeyPress={addMagicKey} />
        ) : (
          <SecurityMethods
            securityMethods={methods}
            onSecurityMethodPress={showMethod}
            onSecurityMethodRemove={removeMethod}
            onAddMagicKeyPress={addMagicKey}
          />
        )}
        {!methods &&
          (isError || !isFetching ? (
            <ErrorFace onRetry={refetch} isRetrying={isFetching} />
          ) : (
            <View style={styles.waiting}>
              {[0, 1].map((row) => (
                <AmountPlaceholder key={row} style={styles.method} />
              ))}
            </View>
          ))}
        <OtherOptions />
      </ScrollView>
    </View>
  );
}

/**
 * The shield's height follows from its width: at 80% of a header 375 wide inside its padding it is
 * 300 wide, and 300 × 140 / 191 makes it about 220 high. The space is therefore reserved before
 * the picture has loaded.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: rem(20), paddingHorizontal: rem(16) },
  header: { alignItems: 'center', paddingHorizontal: rem(24), paddingVertical: rem(20) },
  waiting: { gap: rem(12) },
  method: { width: '100%', height: rem(76), borderRadius: rem(16) },
  shield: { width: '80%', aspectRatio: 191 / 140 },
  heading: { textAlign: 'center' },
  body: { marginTop: rem(6), color: Colors.white60, textAlign: 'center' },
});
