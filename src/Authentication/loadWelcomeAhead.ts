import { imageFolders } from 'assets/lottie/imageFolders';
import { loadAhead } from 'platform/animation';

/** The slides that follow a first sign-in would begin on an empty screen. */
export async function loadWelcomeAhead(): Promise<void> {
  const [{ welcome }] = await Promise.all([
    import('assets/lottie/welcome'),
    import('./screens/OnboardingModal'),
  ]);
  loadAhead(welcome, imageFolders.welcome);
}
