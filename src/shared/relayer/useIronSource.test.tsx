/*
 * Checks how `useIronSource` takes a rewarded ad from request to end, with the ad platform
 * replaced by spies. `open` renders the hook over a wallet store and returns controls that act as
 * the user, the platform or a redraw. The platform's events reach the hook through the shared
 * `listeners`, and its state is read twice: from the hook and from the store under 'q1'.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { rewardedAds } from 'platform/rewardedAds';
import type { RewardedAdEvents } from 'platform/rewardedAds/types';
import { createWalletStore } from 'src/testing/createWalletStore';
import { AdState } from './AdState';
import { getAdState } from './metaSelectors';
import { useIronSource } from './useIronSource';

const listeners: Partial<RewardedAdEvents> = {};
let isAvailable = true;

beforeEach(() => {
  isAvailable = true;
  jest.spyOn(rewardedAds, 'on').mockImplementation((event, listener) => {
    // A later registration for the same event replaces the earlier one, so events go to the newest
    // listener. The unsubscribe function does nothing, which lets 'closed' still arrive after an
    // unmount.
    Object.assign(listeners, { [event]: listener });
    return () => undefined;
  });
  jest.spyOn(rewardedAds, 'isAvailable').mockImplementation(async () => isAvailable);
  jest.spyOn(rewardedAds, 'show').mockResolvedValue();
});
afterEach(() => jest.restoreAllMocks());

function open(key?: string, store = createWalletStore({})) {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, unmount } = renderHook(() => useIronSource(undefined, 'PLACE', key), { wrapper });
  return {
    show: () => act(() => result.current[1].show({ payload: 'q1' })),
    cancel: () => act(() => result.current[1].cancel()),
    tell: (event: 'opened' | 'closed') => act(() => listeners[event]!()),
    becomeAvailable: () =>
      act(async () => {
        // The flag changes before the event, so a listener that asks `isAvailable` again gets the
        // same answer.
        isAvailable = true;
        listeners.availabilityChanged!(true);
      }),
    drawAnew: () => {
      unmount();
      // Same key and same store: only what the store holds can carry the waiting over to the new
      // view.
      return open(key, store);
    },
    unmount,
    getStates: () => [result.current[0], getAdState('q1')(store.getState())],
  };
}

it('shows an ad and lets others follow it, also when its own view has gone', async () => {
  const ad = open('q1');
  expect(ad.getStates()).toEqual([AdState.READY, AdState.READY]);
  await ad.show();
  expect(rewardedAds.show).toHaveBeenCalledWith('PLACE');
  expect(ad.getStates()).toEqual([AdState.LOADING, AdState.LOADING]);
  ad.tell('opened');
  expect(ad.getStates()).toEqual([AdState.SHOWING, AdState.SHOWING]);
  ad.unmount();
  ad.tell('closed');
  expect(ad.getStates()[1]).toBe(AdState.CLOSED);
});

it('waits for an ad until the user gives up', async () => {
  isAvailable = false;
  const ad = open();
  await ad.show();
  await ad.becomeAvailable();
  expect(rewardedAds.show).toHaveBeenCalledTimes(1);
  // Without a key the store's entry for 'q1' stays READY, although the payload is 'q1' too.
  expect(ad.getStates()).toEqual([AdState.LOADING, AdState.READY]);

  isAvailable = false;
  await ad.show();
  ad.cancel();
  await ad.becomeAvailable();
  // Still the one call from the first round: the cancelled request adds none.
  expect(rewardedAds.show).toHaveBeenCalledTimes(1);
});

it('goes on waiting in a view that is drawn anew', async () => {
  isAvailable = false;
  const ad = open('q1');
  await ad.show();
  const next = ad.drawAnew();
  expect(next.getStates()).toEqual([AdState.LOADING, AdState.LOADING]);
  await next.becomeAvailable();
  expect(rewardedAds.show).toHaveBeenCalledTimes(1);
});

it('says when no ad can be played', async () => {
  jest.spyOn(rewardedAds, 'show').mockRejectedValue(new Error('No window'));
  const ad = open('q1');
  await ad.show();
  expect(ad.getStates()).toEqual([AdState.ERROR, AdState.ERROR]);
});
