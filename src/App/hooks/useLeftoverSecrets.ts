import { useMount } from 'src/shared/hooks/useMount';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { forgetLeftoverSecrets } from 'src/shared/secure/cleanupAllSecureStores';

/** Only at the start: later log-outs see to their own secrets. */
export function useLeftoverSecrets(): void {
  const isSignedIn = useSignedIn();
  useMount(() => {
    if (!isSignedIn) void forgetLeftoverSecrets();
  });
}
