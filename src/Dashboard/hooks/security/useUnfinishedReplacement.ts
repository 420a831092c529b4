import { useEffect } from 'react';
import { useIntl, type IntlShape } from 'react-intl';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { useAppSelector, useAppStore, type WalletStore } from 'src/shared/store/hooks';
import { getSession } from 'src/shared/store/session/sessionSelectors';
import type { Session } from 'src/shared/store/session/sessionSlice';
import { useToast, type ToastContextType } from 'src/shared/toasts';
import { adoptKeptKey, hasOpenKey, settleKeptKeys, withKeptKeys } from '../../store/security/keptKeys';
import { reportNewPhrase } from '../../store/security/reportNewPhrase';
import { getUnreportedPublicKey } from '../../store/security/securitySelectors';
import { showLastingNotice } from './showLastingNotice';

const messages = {
  title: {
    id: 'Dashboard.hooks.security.useUnfinishedReplacement.title',
    defaultMessage: 'Keep both secret phrases',
  },
  text: {
    id: 'Dashboard.hooks.security.useUnfinishedReplacement.text',
    defaultMessage:
      'We can’t tell yet whether your new secret phrase has replaced the old one. Keep both until we confirm it.',
  },
};

const PAUSE = 30_000;

/** Whose user was told since the app came to the front: a network that comes and goes repeats no notice. */
let toldSession: Session | undefined;

export function showKeepBothPhrases(
  { getState }: WalletStore,
  intl: IntlShape,
  toast: ToastContextType,
): void {
  toldSession = getSession(getState());
  showLastingNotice(intl, toast, messages.title, messages.text);
}

/** Brings a replacement of the phrase to its end that an error or the end of the app has cut off. */
export function useUnfinishedReplacement(): void {
  const store = useAppStore();
  const intl = useIntl();
  const toast = useToast();
  const isSignedIn = useSignedIn();
  const unreported = useAppSelector(getUnreportedPublicKey);

  useAppState({ didBecomeInactive: () => void (toldSession = undefined) });
  useRefreshWhileSignedIn(async () => {
    if (!(await isStillUndecided(store)) || toldSession === getSession(store.getState())) return;
    showKeepBothPhrases(store, intl, toast);
  });
  useRefreshWhileSignedIn(() => reportNewPhrase(store, { looksFirst: true }), unreported);

  useEffect(() => {
    if (!isSignedIn) return;
    const askAgain = async () => (await hasOpenKey(store)) && settleKeptKeys(store);
    const timer = setInterval(() => void askAgain().catch(() => undefined), PAUSE);
    return () => clearInterval(timer);
  }, [isSignedIn, store]);
}

/** Asks the chain first. */
const isStillUndecided = (store: WalletStore) =>
  withKeptKeys(async () => !(await adoptKeptKey(store).catch(() => undefined)) && hasOpenKey(store));
