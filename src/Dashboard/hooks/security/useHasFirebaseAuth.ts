import { useSyncExternalStore } from 'react';
import { identityProvider } from 'platform/identityProvider';

const hasProvider = () => Boolean(identityProvider.getCurrentUser()?.providerData.length);

/** Whether somebody is signed in with Apple or Google on this phone. */
export const useHasFirebaseAuth = () => useSyncExternalStore(identityProvider.onUserChanged, hasProvider);
