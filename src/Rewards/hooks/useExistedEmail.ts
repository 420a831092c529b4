import { useAccount } from 'src/shared/hooks/useAccount';
import { isPrivateRelay } from 'src/utils/email';

/** The address at which the user is known to be reached, if there is one. */
export function useExistedEmail(): string | undefined {
  const account = useAccount();
  const companion = account?.ravovozod_user?.email;
  return account?.email || (companion && !isPrivateRelay(companion) ? companion : undefined);
}
