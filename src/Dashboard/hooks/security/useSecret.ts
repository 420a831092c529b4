import { useEffect, useState } from 'react';
import { ErrorReporter } from 'src/shared/errorReporter';
import { useAppSelector } from 'src/shared/store/hooks';
import { getUntoldPublicKey } from '../../store/security/securitySelectors';

/** Reads from the secure store, again when `read` changes or a phrase was replaced. A failed read counts as no secret. */
export function useSecret(read: () => Promise<string | undefined>) {
  const [result, setResult] = useState<{ secret?: string; loaded: boolean }>({ loaded: false });
  const replacement = useAppSelector(getUntoldPublicKey);
  useEffect(() => {
    let isCurrent = true;
    void read()
      .catch((error: unknown) => void ErrorReporter.reportException(error))
      .then((secret) => isCurrent && setResult({ secret, loaded: true }));
    return () => void (isCurrent = false);
  }, [read, replacement]);
  return result;
}
