/*
 * Picks one of three views: loading while a link is handled, creating while a social sign-in
 * prepares a wallet, and otherwise the form, which starts from what the route brought.
 */
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector } from 'src/shared/store/hooks';
import { CreatingState } from '../components/UniversalLogin/CreatingState';
import { DefaultState } from '../components/UniversalLogin/DefaultState';
import { LoadingState } from '../components/UniversalLogin/LoadingState';
import { useHandleUniversalRoute } from '../hooks/useHandleUniversalRoute';
import { getIsSocialSignInPreparing } from '../store';

/** Signs in with whatever is typed, or with what the companion app's link brings. */
export function UniversalLogin({ route }: ScreenProps<'UniversalLogin'>) {
  const { isHandlingDeeplink, ...initial } = useHandleUniversalRoute(route.params);
  const isPreparing = useAppSelector(getIsSocialSignInPreparing);
  // Comes after the hooks, which React needs in the same order on every render, and outranks the
  // preparing state.
  if (isHandlingDeeplink) return <LoadingState />;
  return isPreparing ? <CreatingState /> : <DefaultState {...initial} />;
}
