import { identityProvider } from 'platform/identityProvider';
import type { IdentityUser } from 'platform/identityProvider/types';
import type { AuthenticationMethod } from '../../store/security/securityApi';

/** The sign-in of the identity provider's user that stands behind a Magic Key. */
export const getFirebaseProviderData = (
  user: IdentityUser | null,
  method?: Pick<AuthenticationMethod, 'type'>,
) => user?.providerData.find(({ providerId }) => providerId === method?.type);

export const getProviderEmail = (method: AuthenticationMethod) =>
  getFirebaseProviderData(identityProvider.getCurrentUser(), method)?.email ?? '';
