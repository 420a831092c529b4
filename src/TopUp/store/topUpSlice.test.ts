/*
 * Checks when the slice takes a booster payment to be under way, by running fetched cards and the
 * start of a payment through the reducer.
 */
import { boostersApi, type BalanceBoostersOfferState } from './boostersApi';
import { topupActions, topUpReducer } from './topUpSlice';

/**
 * Built by hand in the shape RTK Query gives a fulfilled query, so no store or server is needed.
 */
const fetched = (state: BalanceBoostersOfferState) => ({
  type: `${boostersApi.reducerPath}/executeQuery/fulfilled`,
  payload: { state },
  meta: { requestId: '1', requestStatus: 'fulfilled', arg: { endpointName: 'getBalanceBoostersCard' } },
});

// A failure ends the payment if it is news: pending, pays, failed gives false, but failed, pays,
// failed gives true, as that failure was there before.
test.each<[(BalanceBoostersOfferState | 'pays')[], boolean]>([
  [['pending'], false],
  [['bought'], true],
  [['refunded' as BalanceBoostersOfferState], true],
  [['pending', 'pays', 'pending'], true],
  [['pending', 'pays', 'failed'], false],
  [['bought', 'mint_failed'], false],
  [['failed', 'pays', 'failed'], true],
  [['failed', 'pays', 'bought', 'mint_failed'], false],
])('after %j a payment is under way: %s', (steps, expected) => {
  const actions = steps.map((step) =>
    step === 'pays' ? topupActions.setBoosterPaymentInitiated(true) : fetched(step),
  );
  const state = actions.reduce(topUpReducer, topUpReducer(undefined, { type: 'start' }));
  expect(state.boosterPaymentInitiated).toBe(expected);
});
