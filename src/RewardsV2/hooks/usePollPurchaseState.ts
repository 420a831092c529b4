/*
 * Reads one purchase again and again while the screen has focus, and stops once it is delivered,
 * canceled or finally refused. The next read is planned after the last has answered, so reads
 * within a round don't overlap. Losing focus ends the round, and coming back starts a new one at
 * once.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useIntl } from 'react-intl';
import type { OfferId } from 'src/Rewards/store/types';
import { FRESH } from 'src/shared/api/fresh';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { useLatest } from 'src/shared/hooks/useLatest';
import { isFinalRefusal, isMissing } from 'src/shared/api/isRefusal';
import { withDeadline } from 'src/shared/relayer/withDeadline';
import { useAppDispatch } from 'src/shared/store/hooks';
import { isDelivered } from '../store/offerState';
import { redeemableRewardsApi, reloadPurchases } from '../store/redeemableRewardsApi';

const messages = {
  canceledError: {
    id: 'RewardsV2.hooks.usePollPurchaseState.canceledError',
    defaultMessage: 'Purchase has been canceled',
  },
};

/**
 * Milliseconds from an answer to the next read: with reads of 400 ms, one starts every 1400 ms.
 */
const INTERVAL = 1000;

interface Options {
  offerId: OfferId;
  purchaseId: OfferId;
  onFinished: () => void;
  onError: (error: unknown) => void;
}

/** Follows a purchase whenever the screen is in front, until the server has decided. A lost read decides nothing. */
export function usePollPurchaseState({ offerId, purchaseId, onFinished, onError }: Options): void {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  // Read through `current`, so new callbacks from the parent don't alter the effect's
  // dependencies, which would restart the polling in each render.
  const tell = useLatest({
    onFinished,
    onError,
    // A cancellation arrives in a successful read, without an error to pass on, so one is made.
    onCanceled: () => onError(new Error(intl.formatMessage(messages.canceledError))),
  });

  useFocusEffect(
    useCallback(() => {
      let isInFront = true;
      let timer: ReturnType<typeof setTimeout> | undefined;

      const poll = async () => {
        const read = redeemableRewardsApi.endpoints.getPurchase.initiate({ offerId, purchaseId }, FRESH);
        const { data, error } = await withDeadline(dispatch(read));
        // Clearing the timer can't stop a read that is already under way. Its answer is dropped
        // here, or it would call back, or plan another read, after the focus has gone.
        if (!isInFront) return;
        // Right after a payment, a server's copy that lags behind doesn't know the purchase yet.
        if (isFinalRefusal(error) && !isMissing(error)) return tell.current.onError(error);

        // With an error the data is ignored, and the purchase counts as undecided.
        const purchase = error ? undefined : data?.purchase;
        if (!purchase || !(isDelivered(purchase) || purchase.state === 'canceled')) {
          timer = setTimeout(() => void poll(), INTERVAL);
          return;
        }
        // Either outcome changes the history, so its reload is started before the caller is told.
        void dispatch(reloadPurchases());
        if (isDelivered(purchase)) return tell.current.onFinished();
        // What was paid comes back.
        dispatch(readBalancesAgain());
        tell.current.onCanceled();
      };

      void poll();
      return () => {
        isInFront = false;
        clearTimeout(timer);
      };
    }, [dispatch, offerId, purchaseId, tell]),
  );
}
