import type { RunProgress } from 'src/shared/relayer/runQuote';
import type { FeeableActionProps, QuoteAmounts } from 'src/shared/ui/FeeableAction/types';
import { getAccount } from 'src/shared/chain/account';
import { fetchRozivLockups } from 'src/shared/chain/lockups/rozivLockupsSlice';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useTgeClaimMetaTransaction } from './useTgeClaimMetaTransaction';

jest.mock('src/shared/ui/FeeableAction/FeeableAction', () => ({ FeeableAction: () => null }));

async function mountWidget() {
  const store = createWalletStore({ isSignedIn: true });
  const { result, act } = mountHook(store, () => useTgeClaimMetaTransaction(() => {}));
  return { store, act, ...(result.current.render().props as FeeableActionProps) };
}

const claimOn = (contract: string) =>
  [{ transaction: { contract, actions: [{ methodName: 'claim' }] } }] as RunProgress['completed'];

it.each([
  ['the claim failed', [], false],
  ['only the step rewards were claimed, for the fee', claimOn('claim'), false],
  ['only the fee failed', claimOn('lockup.near'), true],
])('tells what the tokens did when %s', async (_, completed, isClaimed) => {
  const { store, act, callbacks } = await mountWidget();
  act(() => callbacks?.onTransactionsFailed?.(new Error(), { completed, isUnknown: false }));
  expect(store.getState().tgeClaim.isClaimSuccess).toBe(isClaimed);
});

it('pays nothing when another phone has claimed since the sheet was opened', async () => {
  const { store, sandbox } = await startWallet();
  await store.dispatch(fetchRozivLockups());
  const { result } = mountHook(store, () => useTgeClaimMetaTransaction(() => {}));
  const { callbacks } = result.current.render().props as FeeableActionProps;
  const account = await getAccount(store.getState());
  const calls = [{ methodName: 'claim', args: {}, gas: 100 }];
  await account.signAndSendTransaction({ receiverId: 'lockup.roziv.near', calls });

  const swipe = callbacks?.onTransactionsBeforeStarted?.();
  await expect(swipe).rejects.toMatchObject({ name: 'AmountChangedError' });
  sandbox.close();
});

it('takes no fee for claiming from an empty lock-up', async () => {
  const { configs } = await mountWidget();
  expect(configs?.isInactive?.({} as QuoteAmounts)).toBe(true);
});
