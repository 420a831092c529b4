import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { Logo } from '../Login/Logo';
import { Preparing } from '../Login/Preparing';

/** A sign-in with Google or Apple prepares the wallet. */
export function CreatingState() {
  useDisableBackNavigation();
  return (
    <>
      <Logo isSocialSignInPreparing />
      <Preparing />
    </>
  );
}
