import { startWallet } from 'src/testing/startWallet';
import { serviceAccounts } from '../../../sandbox/chain/serviceAccounts';
import { transfersTo } from '../../../sandbox/chain/transfers';
import { courses } from '../../../sandbox/features/learn/catalogue';

const reward = { id: 7, state: 'pending', amount_human: '5', token_name: 'roziv', memo: 'reward 7' };

let wallet: Awaited<ReturnType<typeof startWallet>>;
beforeEach(async () => {
  wallet = await startWallet();
});
afterEach(() => {
  jest.restoreAllMocks();
  return wallet.sandbox.close();
});

it('gives the server time to see a fee that a log-out has made untraceable, before it pays again', async () => {
  const { getClaimPurposes, payForReward } = await import('./rewardClaim');
  const { PaymentNote } = await import('src/shared/payments/PaymentNote');
  const claim = () => payForReward(wallet.store, { reward, lessonId: courses[0]!.id, fee: 1 });
  const countFees = () => transfersTo(wallet.sandbox.world, serviceAccounts.learn).length;
  new PaymentNote(wallet.store, getClaimPurposes(reward.id).fee).add({ state: 'unknown' });

  await expect(claim()).rejects.toThrow();
  await expect(claim()).rejects.toThrow();
  expect(countFees()).toBe(0);

  const later = Date.now() + 11 * 60_000;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  await expect(claim()).rejects.toThrow();
  await claim();
  expect(countFees()).toBe(1);
});
