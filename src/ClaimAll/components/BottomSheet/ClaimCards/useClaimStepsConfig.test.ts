import { getBurnStatus, getClaimableBalanceForAccount } from 'src/shared/chain/claimContract';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { getRozivAmount } from 'src/utils/amounts';
import { claimingsActions } from '../../../store/claimings';
import { useClaimStepsConfig } from './useClaimStepsConfig';

const units = (tokens: number) => getRozivAmount(tokens).toString();

/** Has the store know 12 minted tokens, of which 2 have evaporated. */
function readMints({ dispatch }: ReturnType<typeof createWalletStore>) {
  const mints = { total: units(12), available: units(10) };
  dispatch(getBurnStatus.fulfilled({ burn_period: 60, claim_period_refreshed_at: 1 }, 'status'));
  dispatch(getClaimableBalanceForAccount.fulfilled(mints, 'mints'));
}

beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([false, true])('counts away what has evaporated, also after a quick swipe (%s)', (isSwiped) => {
  const store = createWalletStore({ features: { feature_claim_minted_burning: true } });
  readMints(store);
  const { result, act } = mountHook(store, useClaimStepsConfig);
  expect(result.current).toMatchObject({ state: 'BURNING', amount: 12 });
  if (isSwiped) act(() => void store.dispatch(claimingsActions.setProgress({ STEPS: 'LOADING' })));
  act(() => jest.advanceTimersByTime(1500));
  expect(result.current).toMatchObject({ state: isSwiped ? 'LOADING' : 'BURNING', amount: 10 });
});

it.each([true, false])(
  'promises no more than a claim pays when it is read late (burning shows: %s)',
  (isShown) => {
    const store = createWalletStore({ features: { feature_claim_minted_burning: isShown } });
    const { result, act } = mountHook(store, useClaimStepsConfig);
    act(() => readMints(store));
    act(() => jest.advanceTimersByTime(1500));
    expect(result.current).toMatchObject({ state: isShown ? 'BURNING' : 'CLAIMABLE', amount: 10 });
  },
);
