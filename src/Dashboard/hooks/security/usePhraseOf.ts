import { useCallback } from 'react';
import { getSeedPhrase } from 'src/shared/chain/account';
import { useAppSelector } from 'src/shared/store/hooks';
import { getMethodKey, type AuthenticationMethod } from '../../store/security/securityApi';
import { getSeedPhraseMethods } from '../../store/security/securitySelectors';
import { useSecret } from './useSecret';

/**
 * The words of a method, if this phone keeps them. The list may be behind, so they count as this method's unless they are
 * known to be another's.
 */
export function usePhraseOf(method: AuthenticationMethod) {
  const otherKeys = useAppSelector((state) =>
    getSeedPhraseMethods(state)
      .filter((other) => getMethodKey(other) !== getMethodKey(method))
      .map(({ public_key }) => public_key)
      .join(),
  );
  const isPhrase = method.type === 'seed_phrase';

  const read = useCallback(async () => {
    const phrase = isPhrase ? await getSeedPhrase() : undefined;
    if (!phrase || !otherKeys) return phrase;
    const { deriveKeyPair } = await import('src/shared/chain/keys');
    return otherKeys.includes((await deriveKeyPair(phrase)).publicKey) ? undefined : phrase;
  }, [isPhrase, otherKeys]);

  const { secret: phrase, loaded } = useSecret(read);
  return {
    phrase,
    loaded,
    /** The original phrase always has something to show: where it was sent. */
    isViewable: isPhrase && Boolean(phrase || method.original),
  };
}
