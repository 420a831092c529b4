/*
 * Links a Telegram account to the user's by a token, without taking a lost answer for a failure.
 * `linkOnce` notes the linked account, sends the request through `changeOnce` and hands it a
 * second way to learn the outcome, from the user's record. The hook turns the result into an event
 * and a haptic, or into a notice of failure.
 */
import { useCallback } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { telegramEvent } from 'src/shared/analytics/telegramEvents';
import { appApi } from 'src/shared/api/appApi';
import { changeOnce } from 'src/shared/api/changeOnce';
import { readAfterChange } from 'src/shared/api/fresh';
import { LinkingDirection, telegramApi } from 'src/shared/api/telegramApi';
import { useAppStore, type WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { isEqual } from 'src/utils/isEqual';
import { useTelegramFailure } from './useTelegramFailure';

const messages = {
  error: {
    id: 'shared.hooks.useCompleteTelegramAccountLinking.error',
    defaultMessage: 'Something went wrong',
  },
};

const { completeAccountLinking } = telegramApi.endpoints;

/** Without a good answer the user's record tells whether the accounts are linked. */
async function linkOnce(store: WalletStore, token: string): Promise<object | undefined> {
  const { dispatch } = store;
  // `unwrap` makes a failed read throw, so that it is not mistaken for a record without a linked
  // account.
  const readLinked = async () =>
    (await dispatch(readAfterChange(appApi.endpoints.getAccount, undefined)).unwrap())
      ?.current_user_telegram_account;
  // Has to be read before the request goes out: later it might already hold the new link, and the
  // comparison would find no change. If this read fails, nothing is sent.
  const before = await readLinked();
  return changeOnce(
    watchSession(store),
    async () =>
      (await dispatch(completeAccountLinking.initiate({ token }, { track: false })).unwrap())
        ?.telegram_account,
    async () => {
      const now = await readLinked();
      // An account that was linked before proves nothing, so only a difference counts: nothing
      // before and an account now gives that account, the same one twice gives `undefined`.
      return isEqual(now, before) ? undefined : now;
    },
  );
}

/** Gives the function that links the accounts by a token from Telegram. It never fails: without success it gives nothing. */
export function useCompleteTelegramAccountLinking(): (token: string) => Promise<object | undefined> {
  const store = useAppStore();
  const tellFailure = useTelegramFailure(LinkingDirection.TELEGRAM_TO_ROZIV, messages.error);

  return useCallback(
    async (token) => {
      try {
        const linked = await linkOnce(store, token);
        // Nothing was thrown, yet no linked account came back either, so there is no error to pass
        // on.
        if (!linked) return void tellFailure();
        analytics.trackEvent(telegramEvent.CONNECT_SUCCESS);
        triggerHaptic('notificationSuccess');
        return linked;
      } catch (error) {
        return void tellFailure(error);
      }
    },
    [store, tellFailure],
  );
}
