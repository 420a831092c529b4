import { useEffect } from 'react';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { LAST_PAYMENT, type CutOffPayments } from 'src/shared/payments/cutOffPayments';
import type { TracedEnd } from 'src/shared/payments/findTracedEnd';
import type { RunningPayment } from 'src/shared/payments/runningPaymentsSlice';
import type { StartUpHook } from 'src/shared/startUp';
import { useAppDispatch, useAppSelector, type WalletStore } from 'src/shared/store/hooks';
import { getMayPlay } from './store/accessSelectors';
import { getPlayer } from './store/heroRequests';
// Logging out clears the pictures, also when the game was never opened since the start.
import './store/legsImages';

function usePlayerUpdate(): void {
  const dispatch = useAppDispatch();
  const isSignedIn = useSignedIn();
  const mayPlay = useAppSelector(getMayPlay);
  useEffect(() => {
    if (isSignedIn && mayPlay) void dispatch(getPlayer());
  }, [dispatch, isSignedIn, mayPlay]);
}

export const hooks: StartUpHook[] = [usePlayerUpdate];

/** The game takes the coins with the order, which may still be on its way. */
async function findWithdrawal({ dispatch }: WalletStore, { coinsLeft }: RunningPayment): Promise<TracedEnd> {
  const player = await dispatch(getPlayer())
    .unwrap()
    .catch(() => undefined);
  return { end: player?.battle_coins === coinsLeft ? 'done' : 'unknown', isUnread: !player };
}

export const payments = {
  'battle_wallet/withdrawal': { ...LAST_PAYMENT, findEnd: findWithdrawal },
} satisfies CutOffPayments;
