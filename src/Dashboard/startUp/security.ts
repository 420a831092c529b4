/*
 * Handles security matters at the start of the app. Its hooks end an unneeded provider session and
 * run two checks from elsewhere, and the list of methods is warmed up. The payments table says how
 * each cut-off key change is named, looked up, finished and reported. Most of this relies on the
 * server's list of methods, which is read again wherever a key may have changed.
 */
import { useEffect } from 'react';
import { identityProvider } from 'platform/identityProvider';
import type { RootState } from 'src/App/store/rootReducer';
import { analytics, MaxParamaterLength } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { getIsSignedIn } from 'src/shared/hooks/useSignedIn';
import type { CutOffPayments } from 'src/shared/payments/cutOffPayments';
import type { TracedEnd } from 'src/shared/payments/findTracedEnd';
import type { RunningPayment } from 'src/shared/payments/runningPaymentsSlice';
import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import { useAppSelector, type WalletStore } from 'src/shared/store/hooks';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { useLockOutNotice } from '../hooks/security/useLockOutNotice';
import { useUnfinishedReplacement } from '../hooks/security/useUnfinishedReplacement';
import { finishRemoval } from '../store/security/removeSocialRecovery';
import { reloadMethods, securityApi } from '../store/security/securityApi';
import { getAuthMethodsSuccessfullyLoaded, getHasMagicKey } from '../store/security/securitySelectors';

const messages = {
  removal: { id: 'Dashboard.startUp.security.removal', defaultMessage: 'Removing a security method' },
  phrase: { id: 'Dashboard.startUp.security.phrase', defaultMessage: 'Your new secret phrase' },
  magicKey: { id: 'Dashboard.startUp.security.magicKey', defaultMessage: 'Your new Magic Key' },
  added: { id: 'Dashboard.startUp.security.added', defaultMessage: 'It was added, and opens this wallet.' },
  missing: {
    id: 'Dashboard.startUp.security.missing',
    defaultMessage: 'It was not added, and doesn’t open this wallet. Add it again.',
  },
};

/**
 * Until the list has loaded this is false, so an unread list isn't mistaken for one without a
 * Magic Key.
 */
const getHasNoMagicKey = (state: RootState) =>
  getIsSignedIn(state) && getAuthMethodsSuccessfullyLoaded(state) && !getHasMagicKey(state);

/** An account without a Google or Apple method has no use for a session at their provider. */
function useSignOutFromFirebase(): void {
  const hasNoMagicKey = useAppSelector(getHasNoMagicKey);
  useEffect(() => {
    // Without a user at the provider there is no session to end.
    if (!hasNoMagicKey || !identityProvider.getCurrentUser()) return;
    // A failure is only tracked. The effect doesn't try again until hasNoMagicKey changes or the
    // app starts anew.
    identityProvider.signOut().catch((error: unknown) => {
      // Cut to the longest parameter that analytics takes.
      const message = getErrorMessage(error).slice(0, MaxParamaterLength);
      analytics.trackEvent(securityEvent.FIREBASE_SIGNOUT_FAILED, { message });
    });
  }, [hasNoMagicKey]);
}

export const hooks: StartUpHook[] = [useSignOutFromFirebase, useUnfinishedReplacement, useLockOutNotice];

export const warmUp: WarmUp[] = [warm(securityApi.endpoints.getAuthMethods, undefined)];

/** The server lists a new Magic Key once all is done. */
async function findMagicKey({ dispatch }: WalletStore, { id: method }: RunningPayment): Promise<TracedEnd> {
  // A failed request turns into undefined, which must stay distinct from an empty list: undefined
  // says nothing about the key, while an empty list shows that it isn't there.
  const methods = await dispatch(reloadMethods())
    .unwrap()
    .catch(() => undefined);
  if (!methods) return { end: 'unknown', isUnread: true };
  // The payment's id holds the method's type. If the list has an entry of that type the end is
  // 'done', otherwise 'failed'.
  return { end: methods.some(({ type }) => type === method) ? 'done' : 'failed' };
}

/** The key is off the chain, and the server's record has to follow. Where that fails, the user finds it and can try again. */
async function finishMagicKey(store: WalletStore, found: TracedEnd): Promise<TracedEnd> {
  // Only a removal that went through on the chain needs the server's part; other ends pass
  // unchanged.
  if (found.end !== 'done') return found;
  // Both outcomes become a boolean, so a rejection doesn't escape to the caller.
  const isFinished = await finishRemoval(store).then(
    () => true,
    () => false,
  );
  // With the chain done but the server not, neither 'done' nor 'failed' would be true.
  return isFinished ? found : { end: 'unknown' };
}

/** The list that the start has read may be older than the key's change. */
const onEnded = ({ dispatch }: WalletStore) => void dispatch(reloadMethods());

const removal = { title: messages.removal };
/**
 * A partial addition gets the same text as a failed one, as in both cases the user has to add the
 * method again.
 */
const additionTexts = { done: messages.added, part: messages.missing, failed: messages.missing };

/**
 * Entries without findEnd leave the search for the end to the caller. The Magic Key has its own,
 * and needs no onEnded, because findMagicKey reloads the list itself. Only 'chain/removeKey' has a
 * finish step, for the server's record.
 */
export const payments = {
  remove_seed_phrase: { ...removal, onEnded },
  remove_magic_key: { ...removal, onEnded },
  'chain/removeKey': { ...removal, finish: finishMagicKey },
  'chain/replaceKey': 'told by feature',
  add_seed_phrase: { title: messages.phrase, texts: additionTexts, onEnded },
  social_recovery: { title: messages.magicKey, texts: additionTexts, findEnd: findMagicKey },
} satisfies CutOffPayments;
