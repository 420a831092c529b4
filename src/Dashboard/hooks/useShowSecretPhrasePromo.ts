import { useState } from 'react';
import { ErrorReporter } from 'src/shared/errorReporter';
import { useMount } from 'src/shared/hooks/useMount';
import { getSeedPhrase, useChangingSeedPhrase } from './useSeedPhrase';

/** A phrase that the phone doesn't hold came by e-mail, and should be changed. The phrase itself is not kept here. */
export function useShowSecretPhrasePromo(): boolean {
  const { isPromoEnabled, isPromoForceEnabled } = useChangingSeedPhrase();
  const [isMissing, setMissing] = useState(false);

  useMount(() => {
    void getSeedPhrase()
      .catch((error) => void ErrorReporter.reportException(error))
      .then((phrase) => setMissing(!phrase));
  });
  return isPromoForceEnabled || (isPromoEnabled && isMissing);
}
