import { getTokenRewards } from 'src/ClaimAll/store/claimAllSelectors';
import { readTokenRewards, ROZIV_REWARDS, tokenRewardsApi } from 'src/ClaimAll/store/tokenRewardsApi';
import { getTotalInterest } from 'src/Grow/chain/interestReads';
import { growApi } from 'src/Grow/store/growApi';
import { hasAnyStepsTrends } from 'src/Grow/store/stepSelectors';
import type { LoggedRequest } from '../../../../sandbox/server/requestLog';
import { startWallet } from 'src/testing/startWallet';
import { reloadMethods } from '../security/securityApi';
import { getAuthMethodsSuccessfullyLoaded, getSeedPhraseMethods } from '../security/securitySelectors';
import { cardsApi } from './cardsApi';
import { getCards } from './dashboardSlice';
import { repeatFailedReads } from './repeatFailedReads';

it('repeats the reads that have failed, and only those', async () => {
  const { sandbox, store, control } = await startWallet();
  const { getJars, getDeposits, getJarProducts } = growApi.endpoints;
  const { fetchTokenRewards } = tokenRewardsApi.endpoints;
  const failing = ['deposits.json', 'token_rewards.json'];
  for (const match of failing) await control('POST answers', { match, status: 500, times: 100 });
  await Promise.all([
    store.dispatch(getJars.initiate()),
    store.dispatch(getDeposits.initiate()),
    store.dispatch(getJarProducts.initiate()),
    store.dispatch(fetchTokenRewards.initiate(ROZIV_REWARDS)),
    store.dispatch(getTotalInterest()),
  ]);
  await control('DELETE answers');
  await control('DELETE requests');

  store.dispatch(repeatFailedReads());
  await Promise.all(store.dispatch(growApi.util.getRunningQueriesThunk()));
  const requests = await control<LoggedRequest[]>('GET requests?match=GET');
  sandbox.close();
  expect(getDeposits.select()(store.getState()).isSuccess).toBe(true);
  expect(fetchTokenRewards.select(ROZIV_REWARDS)(store.getState()).isSuccess).toBe(true);
  expect(requests).toHaveLength(failing.length);
});

it('keeps no cards from an answer without a list', async () => {
  const { sandbox, store, control } = await startWallet();
  await control('PUT screen_blocks', { kind: 'about' });
  await store.dispatch(cardsApi.endpoints.getCards.initiate());
  sandbox.close();
  expect(getCards(store.getState())).toEqual([]);
});

it('has a card for a prize draw only while that can be entered', async () => {
  const { sandbox, store, control } = await startWallet();
  const hasCard = async () => {
    await store.dispatch(cardsApi.endpoints.getCards.initiate(undefined, { forceRefetch: true }));
    return getCards(store.getState()).some(({ kind }) => kind === 'reward_promo');
  };
  expect(await hasCard()).toBe(true);
  await control('PATCH draws/105', { endsInMs: -1 });
  expect(await hasCard()).toBe(false);
  sandbox.close();
});

it('takes empty answers for no rewards and no steps, and for no word on how the wallet is opened', async () => {
  const { sandbox, store, control } = await startWallet();
  for (const match of ['token_rewards', 'steps_history', 'authentication_methods'])
    await control('POST answers', { match, status: 200, body: { data: null } });
  await Promise.all([
    store.dispatch(readTokenRewards()),
    store.dispatch(growApi.endpoints.getStepsHistory.initiate({ period: 'weekly' })),
    store.dispatch(reloadMethods()),
  ]);
  sandbox.close();
  const state = store.getState();
  expect(getTokenRewards(state)).toEqual([]);
  expect(hasAnyStepsTrends(state)).toBe(false);
  expect(getSeedPhraseMethods(state)).toEqual([]);
  expect(getAuthMethodsSuccessfullyLoaded(state)).toBe(false);
});
