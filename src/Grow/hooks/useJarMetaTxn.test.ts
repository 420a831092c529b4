/*
 * Checks what the operations on jars tell the fee widget: which quotes may be paid, when there is
 * nothing to pay for, and how a run counts whose fee alone has failed. The hooks run against a
 * real store, but the widget isn't mounted. The tests take the props from the element that
 * `render` returns and call them as the widget would.
 */
import { actions } from 'near-api-js';
import type { ReactElement } from 'react';
import { TOKEN_CONTRACT } from 'src/testing/createQuote';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import type { FeeableActionProps } from 'src/shared/ui/FeeableAction/types';
import { BN, type Units } from 'src/utils/decimal';
import { ftTransfer, transaction } from '../../../sandbox/relayer/operations';
import type { Jar, JarProduct } from '../model/records';
import { jarsActions } from '../store/jarsSlice';
import { getTotalInterest } from '../chain/interestReads';
import { useJarsClaimMetaTxn } from './useJarsClaimMetaTxn';
import { useJarStakeMetaTxn } from './useJarStakeMetaTxn';
import { useJarWithdrawMetaTxn } from './useJarWithdrawMetaTxn';

// Navigation, toasts and balance reads are left out, since only the widget's props matter here.
jest.mock('./useJarEndings', () => ({ useJarEndings: () => ({}) }));
jest.mock('./useDurationOfProduct', () => ({ useDurationOfProduct: () => 30 }));
jest.mock('src/shared/navigation/appNavigation', () => ({ useAppNavigation: () => ({}) }));

jest.mock('src/shared/chain/balances/useFetchBalance', () => ({ useFetchBalance: () => () => undefined }));

/**
 * The element is read, not drawn, so its `configs` are exactly what the hook has passed.
 */
const getConfigs = (widget: unknown) => (widget as ReactElement<FeeableActionProps>).props.configs!;

// Token, receiver and amount must all fit. One deviation is enough to refuse the quote, and so is
// a store that doesn't know the jars contract.
it.each([
  ['the chosen amount', 'jars.near', TOKEN_CONTRACT, 'jars.near', '5000', true],
  ['another amount', 'jars.near', TOKEN_CONTRACT, 'jars.near', '50000', false],
  ['somebody else', 'jars.near', TOKEN_CONTRACT, 'mallory.near', '5000', false],
  ['another token', 'jars.near', 'token.mallory.near', 'jars.near', '5000', false],
  ['an unknown contract', undefined, TOKEN_CONTRACT, 'jars.near', '5000', false],
])('a new jar with a quote for %s', (_, jarsContract, token, receiver_id, amount, isPayable) => {
  const product = { id: 1, product_id: 'year' } as unknown as JarProduct;
  const { result } = mountHook(createWalletStore({ jarsContract }), () =>
    useJarStakeMetaTxn(product, '5000' as Units, new BN(5000n)).render(),
  );
  // The quote holds a single token transfer, the one that would fund the jar.
  const transactions = [transaction(token, ftTransfer({ receiver_id, amount }))];
  expect(getConfigs(result.current).isExpected?.({ transactions } as never)).toBe(isPayable);
});

describe('a quote for emptying a jar', () => {
  // Makes a transaction with one function call for each method, or with no actions at all if none
  // is named.
  const call = (contract: string, ...methods: string[]) =>
    transaction(contract, ...methods.map((method) => actions.functionCall(method, {}, 1n, 0n)));
  // Makes the transfer that pays the relayer; its memo marks it as a gas payment. Such a transfer
  // alone must not pass for the emptying of a jar.
  const pay = (amount: string) =>
    transaction(TOKEN_CONTRACT, ftTransfer({ receiver_id: 'r.near', amount, memo: 'kv:r:gas_payment:q' }));

  // Something has to be asked of a contract that may hold the jar. The fee doesn't count, nor does
  // a transaction without actions, nor a claim on the lock-ups contract.
  it.each([
    ['calls a contract that the list doesn’t name', [call('old-jars.near', 'withdraw'), pay('8')], true],
    ['only takes the fee', [pay('8')], false],
    ['does nothing, for nothing', [pay('0')], false],
    ['asks nothing of the contract', [call('jars.near'), pay('8')], false],
    ['only gets the fee from the lock-ups', [call('lockups.near', 'claim'), pay('8')], false],
  ])('that %s', (_, transactions, isPayable) => {
    // The jar names no contract of its own, which is why a call on one that the list doesn't name
    // is accepted.
    const jar = { jar_index: 3 } as Jar;
    const store = createWalletStore({ jarsContract: 'jars.near', lockupContract: 'lockups.near' });
    const { result } = mountHook(store, () => useJarWithdrawMetaTxn(jar, jest.fn()).render());
    expect(getConfigs(result.current).isExpected?.({ transactions } as never)).toBe(isPayable);
  });
});

it('takes no fee for a claim without interest', () => {
  const store = createWalletStore({});
  const { result, act } = mountHook(store, () => useJarsClaimMetaTxn(jest.fn(), jest.fn()).render());
  const isInactive = () => getConfigs(result.current).isInactive?.({} as never);
  // Dispatches the result of the read directly, so that the reducer fills in the interest without
  // a request.
  const owe = (total: Units) =>
    act(() => void store.dispatch(getTotalInterest.fulfilled({ amount: { total, detailed: {} } }, '')));
  owe('7' as Units);
  expect(isInactive()).toBe(false);
  // Paying out the interest has to switch the claim off without another read; otherwise the user
  // could pay a fee for nothing.
  act(() => void store.dispatch(jarsActions.interestPaid()));
  expect(isInactive()).toBe(true);
});

it('knows a jar on an earlier contract for emptied, though its fee has failed', () => {
  const onEmptied = jest.fn();
  // This jar does name its contract, and the outcome below comes from the same one. That makes it
  // the transaction that decides the run.
  const jar = { jar_index: 3, contract: 'old-jars.near' } as Jar;
  const { result, act } = mountHook(createWalletStore({}), () =>
    useJarWithdrawMetaTxn(jar, onEmptied).render(),
  );
  const { callbacks } = (result.current as ReactElement<FeeableActionProps>).props;
  const outcome = {
    position: 0,
    transaction: { contract: 'old-jars.near' as const, actions: [] },
    transaction_hash: 'hash',
    response: '{"withdrawn_amount":"5000000000000000000"}',
  };
  // In the widget's order: the completed transaction first leaves its response, then the failure
  // arrives. Since the withdrawal is among the completed ones, the run counts as done.
  act(() => {
    callbacks!.onTransactionCompleted!(outcome);
    callbacks!.onTransactionsFailed!(new Error('No fee'), { completed: [outcome], isUnknown: false });
  });
  // The amount is taken from the contract's response and turned from smallest units into tokens,
  // here 5.
  expect(onEmptied).toHaveBeenCalledWith('5');
});
