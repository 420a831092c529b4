import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { Preparing } from '../Login/Preparing';

/** A sign-in with Google or Apple prepares the wallet. */
export function CreatingState() {
  useDisableBackNavigation();
  return <Preparing />;
}
