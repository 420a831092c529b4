import { balancesOf } from '../../../sandbox/chain/balances';
import { claim } from '../../../sandbox/chain/contracts/claim';
import { mintForSteps } from '../../../sandbox/chain/holdings';
import { demoWallet } from '../../../sandbox/createWorld';
import { startWallet } from 'src/testing/startWallet';
import { getAccount } from './account';
import { getBurnStatus, getClaimableBalanceForAccount } from './claimContract';

it('tells what was minted for the user, and when it would be lost', async () => {
  const { sandbox, store, control } = await startWallet();
  const read = async () => {
    await Promise.all([store.dispatch(getClaimableBalanceForAccount()), store.dispatch(getBurnStatus())]);
    return store.getState().balances;
  };

  const { burnStatus, ...minted } = await read();
  expect(minted).toMatchObject({
    totalMintedAmount: { roziv: '18400000000000000000', human: '18.4' },
    availableMintedAmount: { human: '18.4' },
  });
  const { min_claimable_ts, burn_period } = burnStatus!;
  expect(min_claimable_ts).toBeCloseTo(Date.now() / 1000, -2);

  await control('POST clock', { advanceMs: burn_period * 1000 });
  expect(await read()).toMatchObject({
    totalMintedAmount: { human: '18.4' },
    availableMintedAmount: { human: '0' },
    burnStatus: { min_claimable_ts: 0 },
  });

  mintForSteps(sandbox.world, demoWallet.accountId, '2');
  const account = await getAccount(store.getState());
  const calls = [{ methodName: 'claim', args: {}, gas: 100 }];
  await account.signAndSendTransaction({ receiverId: claim.accountId, calls });
  expect(balancesOf(sandbox.world, demoWallet.accountId).ROZIV).toBe('1252.75');
  expect(await read()).toMatchObject({ totalMintedAmount: { human: '0' } });

  await control('POST answers', { match: 'get_', status: 500, times: 99 });
  const unknown = await read();
  expect(unknown).toMatchObject({ totalMintedAmount: { human: '0' } });
  expect(unknown).not.toHaveProperty('burnStatus');
  sandbox.close();
});
