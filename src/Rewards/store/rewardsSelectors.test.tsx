import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createDraw } from 'src/testing/createDraw';
import { createWalletStore } from 'src/testing/createWalletStore';
import { useDrawClock } from '../hooks/useDrawClock';
import { toOfferList } from './offerList';
import { rewardsApi } from './rewardsApi';
import {
  getComingSoonRewardOffers,
  getExpiredRewardOffers,
  getGroupedOptInFilteredRewardOffers,
  getGroupedRewardOffers,
  getRewardOfferById,
} from './rewardsSelectors';
import type { RewardOffer } from './types';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-07-10T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

function createStore(offers: RewardOffer[]) {
  const store = createWalletStore({});
  const value = { ...toOfferList(offers), types: {} };
  store.dispatch(
    rewardsApi.util.upsertQueryEntries([{ endpointName: 'getRewardOffers', arg: undefined, value }]),
  );
  return store;
}

const ids = (offers: RewardOffer[] = []) => offers.map(({ id }) => id);
const groupIds = (groups: Record<string, RewardOffer[]>) =>
  Object.entries(groups).map(([type, offers]) => [type, ids(offers)]);

it('cuts the list into its sections', () => {
  const state = createStore([
    createDraw({ id: 7, type: 'grand', drawIn: DAY, isEntered: true }),
    createDraw({ id: 6 }),
    createDraw({ id: 5, drawIn: DAY }),
    createDraw({ id: 4, state: 'coming_soon', drawIn: DAY }),
    createDraw({ id: 3, drawIn: -60 * DAY }),
    createDraw({ id: 2, drawIn: -60 * DAY - HOUR }),
    createDraw({ id: 1, drawIn: -1, isEntered: true }),
  ]).getState();

  expect(groupIds(getGroupedRewardOffers(state))).toEqual([
    ['grand', [7]],
    ['prizedraw', [6, 5]],
  ]);
  expect(groupIds(getGroupedOptInFilteredRewardOffers(state))).toEqual([['prizedraw', [6, 5]]]);
  expect(ids(getComingSoonRewardOffers(state))).toEqual([4]);
  expect(ids(getExpiredRewardOffers(state))).toEqual([1, 3]);
  expect(['5', 'constructor'].map((id) => getRewardOfferById(id)(state)?.id)).toEqual([5, undefined]);
});

it('ends each draw at its instant, also one that is further away than a timer reaches', () => {
  const store = createStore([createDraw({ id: 1, drawIn: HOUR }), createDraw({ id: 2, drawIn: 30 * DAY })]);
  renderHook(useDrawClock, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  const after = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return [
      ids(getGroupedRewardOffers(store.getState()).prizedraw),
      ids(getExpiredRewardOffers(store.getState())),
    ];
  };

  expect(after(HOUR)).toEqual([[1, 2], []]);
  expect(after(1)).toEqual([[2], [1]]);
  for (let day = 1; day < 30; day++) expect(after(DAY)).toEqual([[2], [1]]);
  expect(after(DAY)).toEqual([[], [2, 1]]);
});
