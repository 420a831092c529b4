/*
 * Checks that server params set once go with the next ad only, by reading the journal's mocked
 * entries.
 */
import { record } from '../journal';
import { rewardedAds } from '.';

// With ads built in, the outcome is 'rewarded' from the start.
jest.mock('../buildSettings', () => ({ buildSettings: { hasAds: true } }));
jest.mock('../journal', () => ({ record: jest.fn() }));

it('rewards each ad for what it was shown for, not for what an earlier one was', async () => {
  jest.useFakeTimers();
  rewardedAds.setServerParams({ payload: 'energy' });
  for (const placement of ['HERO', 'WHEEL']) {
    await rewardedAds.show(placement);
    // The reward is recorded in the timer that ends the ad.
    jest.runAllTimers();
  }
  const rewards = jest
    .mocked(record)
    .mock.calls.flatMap(([{ call, details }]) => (call === 'rewarded' ? [details] : []));
  expect(rewards).toEqual([
    { placement: 'HERO', params: { payload: 'energy' } },
    { placement: 'WHEEL', params: {} },
  ]);
});
