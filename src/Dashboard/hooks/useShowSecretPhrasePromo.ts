import { useEffect, useState } from 'react';
import { getSeedPhrase } from 'src/shared/chain/account';
import { ErrorReporter } from 'src/shared/errorReporter';
import { useAppSelector } from 'src/shared/store/hooks';
import { getPublicKeyForSeedPhrase } from '../store/security/securitySelectors';
import { useChangingSeedPhrase } from './useSeedPhrase';

/** A phrase that the phone doesn't hold came by e-mail, and should be changed. The phrase itself is not kept here. */
export function useShowSecretPhrasePromo(): boolean {
  const { isPromoEnabled, isPromoForceEnabled } = useChangingSeedPhrase();
  const publicKey = useAppSelector(getPublicKeyForSeedPhrase);
  const [isMissing, setMissing] = useState(false);

  // The home screen stays open while the user changes the phrase, which gives it another key.
  useEffect(() => {
    let isLatest = true;
    void getSeedPhrase()
      .catch((error) => void ErrorReporter.reportException(error))
      .then((phrase) => isLatest && setMissing(!phrase));
    return () => {
      isLatest = false;
    };
  }, [publicKey]);
  return isPromoForceEnabled || (isPromoEnabled && isMissing);
}
