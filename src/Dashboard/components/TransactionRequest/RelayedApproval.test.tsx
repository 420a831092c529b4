import { storedBy } from '../../../../sandbox/chain/contract';
import { lockup } from '../../../../sandbox/chain/contracts/lockup';
import { demoWallet } from '../../../../sandbox/createWorld';
import { transactionsFor } from '../../../../sandbox/relayer/operations';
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

it('offers a failed request again only where its first step has failed, too', async () => {
  const { sandbox, store, control } = await startWallet();
  const { metaApi } = await import('src/shared/relayer/metaApi');
  const { runQuote } = await import('src/shared/relayer/runQuote');
  const { RelayedApproval } = await import('./RelayedApproval');
  // More than the contract has: it notes the claim as paid, and then the token refuses to pay.
  sandbox.world.chain.change((state) => {
    const held = { owner: demoWallet.accountId, total: 10n ** 30n, claimed: 0n, from: 0, until: 1 };
    storedBy(lockup, state).lockups.push(held);
  });
  const [claim] = transactionsFor({ world: sandbox.world, entity: { type: 'tge_lockup_claim' } } as never);
  const transactions = [claim!];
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

  const approve = async () => {
    for (const listener of [end, close, onFailed]) listener.mockClear();
    const amounts = {
      token_balance: '0',
      tge_lockup_claimable_amount: '0',
      claim_contract_claimable_amount: '0',
    };
    const request = metaApi.endpoints.getQuote.initiate({ data: { entity, ...amounts } });
    const { quote } = await store.dispatch(request).unwrap();
    const getCallbacks = () => mockWidget.callbacks!;
    await act(() => expect(runQuote(store, quote, { getCallbacks })).rejects.toThrow());
    const [error] = onFailed.mock.calls[0] as [unknown];
    return { isUnknown: isUnknownOutcome(error), isOver: close.mock.calls.length > 0 };
  };
  const again = { isUnknown: false, isOver: false };
  const never = { isUnknown: true, isOver: true };

  await control('PATCH relayer', { failAt: 0 });
  expect(await approve()).toEqual(again);
  await control('PATCH relayer', { failAt: null });
  expect(await approve()).toEqual(never);
  // Now there is nothing left to claim, and the contract itself refuses.
  expect(await approve()).toEqual(again);
  expect(end).toHaveBeenCalled();

  sandbox.close();
});
