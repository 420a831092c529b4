import { useState } from 'react';
import { useIntl } from 'react-intl';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { ErrorReporter } from 'src/shared/errorReporter';
import { privateKeyStore, seedPhraseStore } from 'src/shared/secure/secureStores';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { getErrorCode } from 'src/utils/nearErrorHelpers';
import { useAuthenticate } from './useAuthenticate';

const messages = {
  incomplete: {
    id: 'Authentication.hooks.useSignInWithPhrase.incomplete',
    defaultMessage: 'A secret phrase has 12 words. Check that none is missing.',
  },
  notFound: {
    id: 'Authentication.hooks.useSignInWithPhrase.notFound',
    defaultMessage: 'No wallet belongs to this phrase. Check the spelling and the order of the words.',
  },
  offline: {
    id: 'Authentication.hooks.useSignInWithPhrase.offline',
    defaultMessage: 'No answer from the server. Check your internet connection and try again.',
  },
};

const PHRASE_LENGTH = 12;

/** Signs in with a secret phrase, one attempt at a time. A failed one leaves no key behind. */
export function useSignInWithPhrase() {
  const intl = useIntl();
  const authenticate = useAuthenticate();
  const [isSigningIn, setSigningIn] = useState(false);
  const [error, setError] = useState<string>();

  const describe = (failure: unknown) => {
    if (getErrorCode(failure) === 'account_not_found') return intl.formatMessage(messages.notFound);
    if (typeof failure === 'string') return intl.formatMessage(messages.offline);
    return getErrorMessage(failure, intl);
  };

  const signIn = async (phrase: string) => {
    if (isSigningIn) return;
    if (phrase.trim().split(/\s+/).length !== PHRASE_LENGTH) {
      setError(intl.formatMessage(messages.incomplete));
      return;
    }
    setSigningIn(true);
    setError(undefined);
    await BackgroundTasks.execute(async () => {
      try {
        const { deriveKeyPair, normalizePhrase } = await import('src/shared/chain/keys');
        const { secretKey } = await deriveKeyPair(phrase);
        await authenticate(secretKey);
        // The session is open and keeps its key, whatever becomes of the phrase.
        await seedPhraseStore.set(normalizePhrase(phrase)).catch(reportLostPhrase);
      } catch (failure) {
        setError(describe(failure));
        setSigningIn(false);
        await privateKeyStore.delete();
      }
    });
  };

  const clearError = () => setError(undefined);
  return { signIn, isSigningIn, error, clearError };
}

/** Without the store's own words, which could name what it was given. */
const reportLostPhrase = () =>
  ErrorReporter.reportException(new Error('The secret phrase could not be kept after a sign-in'));
