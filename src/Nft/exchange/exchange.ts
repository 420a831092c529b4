import { nanoid } from '@reduxjs/toolkit';
import { changeOnce } from 'src/shared/api/changeOnce';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { getRozivDecimals } from 'src/shared/chain/balances/balancesSelectors';
import { sendToken } from 'src/shared/chain/sendToken';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import { runningPaymentsActions } from 'src/shared/payments/runningPaymentsSlice';
import { isRefusal } from 'src/shared/api/isRefusal';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { getNftGameAccountAddress } from 'src/shared/store/account/accountSelectors';
import type { WalletStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { watchSession } from 'src/shared/store/session/watchSession';
import { getTokenAmount } from 'src/utils/amounts';
import { BN, toWireAmount } from 'src/utils/decimal';
import { feeLess } from 'src/utils/transferAmount';
import { exchangeBcToRoziv, exchangeRozivToBc, getPlayer } from '../store/heroRequests';

/** Orders battle coins and pays for them: the order's memo tells the game whose Roziv have come. */
export async function buyBattleCoins(store: WalletStore, amount: BN): Promise<void> {
  const { dispatch, getState } = store;
  const receiverId = getNftGameAccountAddress(getState());
  if (!receiverId) throw new Error('Nft game account is null!');
  const session = watchSession(store);
  const order = await dispatch(exchangeRozivToBc({ amount: amount.toString() }))
    .unwrap()
    .catch((error: unknown) => {
      // What may still be paid into the game may have changed.
      void dispatch(getPlayer());
      throw error;
    });
  if (!order?.memo) throw new Error('Nobody could credit a payment without a memo');

  // Whoever has signed in meanwhile would pay.
  session.ensureCurrent();
  const units = toWireAmount(getTokenAmount(amount, getRozivDecimals(getState())));
  const transfer = {
    isWalletRegistered: true,
    amount: feeLess(units),
    transaction: { receiverId, memo: order.memo },
  };
  // The next start finds this note, and tells of a payment that the end of the app has cut off.
  const note = new PaymentNote(store, 'battle_wallet/deposit');
  try {
    await note.payDirectly(({ onSigned }) => dispatch(sendToken({ ...transfer, onSigned })).unwrap());
  } finally {
    note.settle();
  }
}

/** Orders Roziv, for which the game takes battle coins at once. */
export async function sellBattleCoins(store: WalletStore, amount: BN): Promise<void> {
  const { dispatch } = store;
  const session = watchSession(store);
  const before = await dispatch(getPlayer()).unwrap();
  session.ensureCurrent();
  const id = nanoid();
  const coinsLeft = new BN(before.battle_coins).minus(amount).toNumber();
  // The next start finds this, and tells of an order that the end of the app has cut off.
  dispatch(runningPaymentsActions.began({ id, kind: 'battle_wallet/withdrawal', coinsLeft }));
  dispatch(saveNow());
  try {
    await changeOnce(
      session,
      () => dispatch(exchangeBcToRoziv({ amount: amount.toString() })).unwrap(),
      async () => {
        const now = await dispatch(getPlayer()).unwrap();
        return new BN(before.battle_coins).minus(now.battle_coins).gte(amount);
      },
    );
  } catch (error) {
    // Coins that are still there after a lost answer may yet be taken.
    throw isRefusal(error) ? error : new UnknownOutcomeError();
  } finally {
    if (session.isCurrent()) {
      dispatch(runningPaymentsActions.ended(id));
      dispatch(saveNow());
      void dispatch(getPlayer());
      dispatch(readBalancesAgain());
    }
  }
}
