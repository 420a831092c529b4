/*
 * Shows the logo and, below it, either the login buttons or the view of a wallet in preparation,
 * as the social sign-in state in the store tells. Once the app has started, it also fetches the
 * animations, the picture and the code that later steps will need.
 */
import { imageFolders } from 'assets/lottie/imageFolders';
import { rozivLoader } from 'assets/lottie/rozivLoader';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { loadAhead } from 'platform/animation';
import { prefetch } from 'platform/picture/prefetch';
import { afterStart } from 'src/shared/afterStart';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector } from 'src/shared/store/hooks';
import { LoginButtons } from '../components/Login/LoginButtons';
import { Logo } from '../components/Login/Logo';
import { Preparing } from '../components/Login/Preparing';
import bandOfLight from '../assets/bg_line.webp';
import { getIsSocialSignInPreparing } from '../store';

export function Login({ route }: ScreenProps<'Login'>) {
  const insets = useSafeAreaInsets();
  const isPreparing = useAppSelector(getIsSocialSignInPreparing);
  // A failure is swallowed, since loading ahead only saves time. What afterStart returns becomes
  // the cleanup of the effect.
  useEffect(() => afterStart(() => void loadWelcomeAhead().catch(() => undefined)), []);
  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <Logo isSocialSignInPreparing={isPreparing} />
      {isPreparing ? (
        <Preparing />
      ) : (
        <LoginButtons triggerSocialLogin={Boolean(route.params?.triggerSocialLogin)} />
      )}
    </View>
  );
}

/** The loader, and the slides that follow a first sign-in, would begin on an empty screen. */
async function loadWelcomeAhead(): Promise<void> {
  // Comes before the await, so the loader does not wait for the slides.
  loadAhead(rozivLoader, imageFolders.rozivLoader);
  const [{ welcome }] = await Promise.all([
    import('assets/lottie/welcome'),
    import('./OnboardingModal'),
    prefetch(bandOfLight),
  ]);
  // Reached only when all three have arrived: if the picture alone fails, Promise.all rejects and
  // this is skipped.
  loadAhead(welcome, imageFolders.welcome);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
