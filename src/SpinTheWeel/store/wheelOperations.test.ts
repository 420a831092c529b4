import { waitFor } from '@testing-library/react';
import { startWallet } from 'src/testing/startWallet';

it('offers a prize that was won while rewards were being read', async () => {
  const { sandbox, store, control } = await startWallet();
  const { claimPrize, spinOnce } = await import('./wheelOperations');
  const { readTokenRewards } = await import('src/ClaimAll/store/tokenRewardsApi');
  const { demoWallet } = await import('../../../sandbox/createWorld');
  const countRewards = () => store.getState().claimAll.tokenRewards.length;
  await store.dispatch(readTokenRewards());
  const before = countRewards();
  await control(`PUT wheels/${demoWallet.accountId}/next`, 4);
  await control('POST answers', { match: 'token_rewards', delayMs: 3000 });
  const slow = store.dispatch(readTokenRewards());
  await store.dispatch(spinOnce());
  await store.dispatch(claimPrize());
  await slow;
  await waitFor(() => expect(countRewards()).toBe(before + 1));
  sandbox.close();
});
