import { storedBy } from '../../../../sandbox/chain/contract';
import { lockup } from '../../../../sandbox/chain/contracts/lockup';
import { demoWallet } from '../../../../sandbox/createWorld';
import { ftTransfer, transaction, transactionsFor } from '../../../../sandbox/relayer/operations';
import type { QuoteTransaction } from 'src/shared/relayer/metaApi';
import type { FeeableActionProps } from 'src/shared/ui/FeeableAction/types';
import { mountView } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';

let mockWidget: FeeableActionProps;
jest.mock('src/shared/ui/FeeableAction/FeeableAction', () => ({
  FeeableAction(props: FeeableActionProps) {
    mockWidget = props;
    return null;
  },
}));
jest.mock('src/shared/ui/FeeableAction/Quote/Action', () => ({ TopUp: () => null }));

async function openRequest(
  wallet: Awaited<ReturnType<typeof startWallet>>,
  transactions: QuoteTransaction[],
) {
  const { store } = wallet;
  const { metaApi } = await import('src/shared/relayer/metaApi');
  const { runQuote } = await import('src/shared/relayer/runQuote');
  const { RelayedApproval } = await import('./RelayedApproval');
  const entity = { type: 'custom_transaction_sequence' as const, transactions };
  const [begin, end, close, onFailed] = [jest.fn(() => true), jest.fn(), jest.fn(), jest.fn()];
  const events = { onStarted: jest.fn(), onCompleted: jest.fn(), onFailed };
  const { act } = mountView(store, () => (
    <RelayedApproval
      {...{ entity, begin, end, close, ...events }}
      shown={transactions}
      label=""
      isRunning={false}
    />
  ));

  return async () => {
    for (const listener of [end, close, onFailed]) listener.mockClear();
    const amounts = {
      token_balance: '0',
      tge_lockup_claimable_amount: '0',
      claim_contract_claimable_amount: '0',
    } as const;
    const request = metaApi.endpoints.getQuote.initiate({ data: { entity, ...amounts } });
    const { quote } = await store.dispatch(request).unwrap();
    const getCallbacks = () => mockWidget.callbacks!;
    await act(() => expect(runQuote(store, quote, { getCallbacks })).rejects.toThrow());
    const [error, done] = onFailed.mock.calls[0] as [unknown, number];
    // The request either ends for good or may be tried again.
    expect(end.mock.calls.length + close.mock.calls.length).toBe(1);
    return { isUnknown: isUnknownOutcome(error), isOver: close.mock.calls.length > 0, done };
  };
}

it('offers a failed request again only where its first step has failed, too', async () => {
  const wallet = await startWallet();
  const { sandbox, control } = wallet;
  // More than the contract has: it notes the claim as paid, and then the token refuses to pay.
  sandbox.world.chain.change((state) => {
    const held = { owner: demoWallet.accountId, total: 10n ** 30n, claimed: 0n, from: 0, until: 1 };
    storedBy(lockup, state).lockups.push(held);
  });
  const order = { world: sandbox.world, entity: { type: 'tge_lockup_claim' } } as never;
  const approve = await openRequest(wallet, transactionsFor(order).slice(0, 1));
  const again = { isUnknown: false, isOver: false, done: 0 };
  const never = { isUnknown: true, isOver: true, done: 0 };

  await control('PATCH relayer', { failAt: 0 });
  expect(await approve()).toEqual(again);
  await control('PATCH relayer', { failAt: null });
  expect(await approve()).toEqual(never);
  // Now there is nothing left to claim, and the contract itself refuses.
  expect(await approve()).toEqual(again);
  sandbox.close();
});

it('tells of a payment that bears the mark of a fee as of any other', async () => {
  const wallet = await startWallet();
  const { sandbox } = wallet;
  const pay = (amount: string) =>
    transaction(
      'token.roziv.near',
      ftTransfer({ receiver_id: 'relayer.roziv.near', amount, memo: 'kv:r:gas_payment:mine' }),
    );
  const approve = await openRequest(wallet, [pay('1'), pay(`${10n ** 40n}`)]);
  expect(await approve()).toEqual({ isUnknown: false, isOver: true, done: 1 });
  sandbox.close();
});
