import { useState } from 'react';
import { getHasFastAuthRecovery } from 'src/Authentication/store/authenticationSelectors';
import { useSecret } from '../../../hooks/security/useSecret';
import { hasAccessKey } from '../../../store/security/accessKeys';
import { getPrivateKey } from 'src/shared/chain/account';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { sleep } from 'src/utils/sleep';

/** Lets the button show that it is busy before the derivation takes the processor. */
const PAUSE = 200;

interface Unlock {
  key?: string;
  loading?: boolean;
  /** The phrase opens nothing of this account. */
  isWrong?: boolean;
  /** The chain could not be asked. */
  failure?: unknown;
}

/** The key to show: the phone's own, or after a sign-in with Apple or Google that of a phrase which the user types. */
export function usePrivateKey() {
  const dispatch = useAppDispatch();
  const { secret: storedKey, loaded } = useSecret(getPrivateKey);
  const hasRecovery = useAppSelector(getHasFastAuthRecovery);
  const [{ key, ...progress }, setUnlock] = useState<Unlock>({});

  async function unlock(phrase: string) {
    setUnlock({ loading: true });
    try {
      await sleep(PAUSE);
      const { deriveKeyPair } = await import('src/shared/chain/keys');
      const pair = await deriveKeyPair(phrase).catch(() => undefined);
      const isOwn = pair && (await dispatch(hasAccessKey(pair.publicKey)).unwrap());
      setUnlock(isOwn ? { key: pair.secretKey } : { isWrong: true });
    } catch (failure) {
      setUnlock({ failure });
    }
  }

  const shownAtOnce = hasRecovery ? undefined : storedKey;
  return {
    ...progress,
    loaded,
    privateKey: shownAtOnce || key,
    isStored: Boolean(shownAtOnce),
    unlock,
    resetError: () => setUnlock(({ loading }) => ({ loading })),
  };
}
