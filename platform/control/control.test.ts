import type { Links } from '../links/types';
import type { Network } from '../network/types';
import type { PushMessaging } from '../pushMessaging/types';
import type { RewardedAds } from '../rewardedAds/types';

interface Services {
  links: Links;
  network: Network;
  pushMessaging: PushMessaging;
  rewardedAds: RewardedAds;
}

const initialMessage = { data: { url: 'roziv:///jars' } };

/** Loads the services as a page does that a test has prepared. */
function load(isInternal: boolean): Services {
  jest.resetModules();
  window.rozivSettings = { isInternal };
  window.rozivWorld = { initialLink: 'roziv:///home', initialMessage };
  const names = ['links', 'network', 'pushMessaging', 'rewardedAds'];
  return Object.assign({}, ...names.map((name) => jest.requireActual(`../${name}`)));
}

test('an internal build lets a test drive the world around the app', async () => {
  const { links, network, pushMessaging, rewardedAds } = load(true);
  const world = window.rozivWorld!;

  const onLink = jest.fn();
  links.subscribe(onLink);
  world.openLink!('roziv:///trade');
  expect(onLink).toHaveBeenCalledWith('roziv:///trade');
  expect(await links.getInitialURL()).toBe('roziv:///home');

  const onNetwork = jest.fn();
  network.subscribe(onNetwork);
  await Promise.resolve();
  world.setNetwork!({ isConnected: false, isInternetReachable: null });
  expect(onNetwork.mock.calls.map(([status]) => status.isConnected)).toEqual([true, false]);

  expect(await pushMessaging.getInitialMessage()).toEqual(initialMessage);
  expect(await pushMessaging.getInitialMessage()).toBeNull();

  const onAvailable = jest.fn();
  world.setAdOutcome!('unavailable');
  expect(await rewardedAds.isAvailable()).toBe(false);
  rewardedAds.on('availabilityChanged', jest.fn());
  rewardedAds.on('availabilityChanged', onAvailable);
  world.setAdOutcome!('rewarded');
  expect(onAvailable).toHaveBeenCalledWith(true);
});

test('any other build has no such control', async () => {
  const { links, pushMessaging, rewardedAds } = load(false);
  expect(window.rozivWorld).not.toHaveProperty('openLink');
  expect(await links.getInitialURL()).toBeNull();
  expect(await pushMessaging.getInitialMessage()).toBeNull();
  expect(await rewardedAds.isAvailable()).toBe(false);
});
