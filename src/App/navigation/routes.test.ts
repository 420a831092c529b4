/*
 * Checks the routes against feature flags and saved states. A store made from a set of flags
 * decides which tabs are present and where findRoute leads from a given place, and a caught
 * dispatch shows which chain of screens is really opened. The saved states go through
 * serializeState, which either refuses them or returns them stripped of spent orders.
 */
import type { FeatureMap } from 'src/shared/api/appApi';
import { navigate, navigationRef, setRouteLocator } from 'src/shared/navigation/appNavigation';
import { createStack } from 'src/shared/navigation/createStack';
import { findRoute } from 'src/shared/navigation/findRoute';
import { getPresentRoutes } from 'src/shared/navigation/routes';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { Tabs } from '../components/Tabs';
import { rootRoutes } from './Navigator';
import { serializeState, type State } from './savedState';

const createStore = (features: FeatureMap, isSignedIn = true) => createWalletStore({ features, isSignedIn });

describe('tabs', () => {
  // Names are joined in order, so one string asserts both which tabs are present and their order:
  // HomeTab, PortfolioTab and GrowTab become 'Home Portfolio Grow'.
  const getTabs = (store: ReturnType<typeof createStore>) =>
    getPresentRoutes(Tabs.routes, store.getState())
      .map(({ name }) => name.replace(/Tab$/, ''))
      .join(' ');

  // Flags act in combination. The offers flag adds nothing alone, but with feature_rewards it
  // turns Rewards into RewardsV2. The rewards hub takes the place of Grow too, and PlayHub that of
  // Nft. For maintenance null means off, while an empty object is enough to turn it on.
  it.each([
    [{}, 'Home Portfolio Grow'],
    [{ feature_reward_offers_v2_enabled: true, feature_portfolio_l1_v2: true }, 'Home Portfolio Grow'],
    [{ feature_rewards: true, feature_nft_battle: true }, 'Home Portfolio Grow Rewards Nft'],
    [{ feature_rewards: true, feature_reward_offers_v2_enabled: true }, 'Home Portfolio Grow RewardsV2'],
    [{ feature_rewards: true, feature_rewards_hub: true }, 'Home Portfolio RewardsHub'],
    [{ feature_nft_battle: true, feature_play_hub: true }, 'Home Portfolio Grow PlayHub'],
    [{ feature_crypto_maintenance_screen: null }, 'Home Portfolio Grow'],
    [{ feature_crypto_maintenance_screen: {} }, 'Maintenance'],
  ])('follow the flags %j', (flags, tabs) => expect(getTabs(createStore(flags))).toBe(tabs));

  it('put an update before maintenance, and both before the sign-in', () => {
    expect(getTabs(createStore({}, false))).toBe('Auth');
    const store = createStore({ feature_crypto_maintenance_screen: {} }, false);
    expect(getTabs(store)).toBe('Maintenance');
    // The maintenance flag is still set in this store, so AppUpdate has to win over it.
    store.dispatch(systemActions.setAppUpdateRequireHard());
    expect(getTabs(store)).toBe('AppUpdate');
  });
});

// The same name leads to different chains from different places: JarTerms stays inside
// CreateGrowNavigator when the user is already there, but is opened directly in GrowTab from Home.
// No chain is expected where the flags leave no such route.
it.each([
  ['Feed', 'HomeTab Home', {}, 'HomeTab PortfolioNavigator Feed'],
  ['Feed', 'GrowTab Grow', {}, 'PortfolioTab Feed'],
  ['Transfer', 'PortfolioTab Portfolio', {}, 'PortfolioTab Transfer'],
  ['JarTerms', 'HomeTab Home', {}, 'GrowTab JarTerms'],
  ['JarTerms', 'GrowTab CreateGrowNavigator JarSelectAmount', {}, 'GrowTab CreateGrowNavigator JarTerms'],
  ['TriviaRoot', 'HomeTab Home', { feature_play_hub: true }, 'PlayHubTab TriviaNavigator TriviaRoot'],
  ['Grow', 'HomeTab Home', { feature_rewards_hub: true }, undefined],
])('finds the nearest %s from %s', (name, place, flags, chain) => {
  const found = findRoute(rootRoutes, createStore(flags).getState(), name, [
    'App',
    'Tabs',
    ...place.split(' '),
  ]);
  // The two outer names, App and Tabs, are cut off. A failed search gives undefined, as the last
  // row expects.
  expect(found?.slice(2).join(' ')).toBe(chain);
});

it.each([
  [{}, ['App', 'Tabs', 'GrowTab', 'CreateGrowNavigator', 'GrowSelectDuration']],
  [{ feature_jars_maintenance_mode_forced: true }, ['App', 'Tabs', 'GrowTab', 'Grow']],
])('an invitation to make a jar leads somewhere with the flags %j', (flags, chain) => {
  const store = createStore(flags);
  // The locator reads the state at the time of each call, so it follows the flags of this case's
  // store.
  setRouteLocator((name, place) => findRoute(rootRoutes, store.getState(), name, place));
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [{ name: 'App' }] } as never);
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();

  mountHook(store, useDestinations).result.current.createJar();
  // Collects the values of "name" and "screen" from left to right, which is from the outer route
  // to the inner: {"name":"App","params":{"screen":"Tabs"}} gives App, Tabs.
  const opened = JSON.stringify(dispatch.mock.calls).match(/(?<="(name|screen)":")\w+/g);
  expect(opened).toEqual(chain);
  jest.restoreAllMocks();
});

it('lets the compiler refuse wrong routes', () => {
  navigate('Promo');
  // @ts-expect-error No such route.
  navigate('Prmo');
  // @ts-expect-error It needs its product.
  navigate('Product');
  // @ts-expect-error The module has no such screen.
  createStack<{ Prmo: undefined }>('Test', { Prmo: { load: () => import('src/Promos/Promo') } });
});

describe('the saved state', () => {
  // The prefix has 8 characters and the rest 3 × 29 = 87, just over the 86 that SECRET_TEXT looks
  // for. Slicing off 8 leaves the bare key.
  const key = `ed25519:${'4Zx'.repeat(29)}`;
  // Eleven words and a last one make twelve, the fewest that SECRET_TEXT takes for a phrase.
  const phrase = `${'abandon '.repeat(11)}about`;
  const inApp = (routes: object[], ...sheets: object[]) =>
    ({ routes: [{ name: 'App', state: { routes } }, ...sheets] }) as State;
  const home = { name: 'Home' };

  // The value 'abc' is too short to be known as a key by its text, so the name pk must give it
  // away; under email it is the text that does. Tabs with the inner phrase has no state yet, so
  // its nested params are kept and searched.
  it.each([
    ['a payment in front', inApp([home, { name: 'JarTerms' }])],
    ['a payment under a sheet', inApp([home, { name: 'JarTerms' }], { name: 'TopUp' })],
    ['a flow with a phrase, out of sight', inApp([{ name: 'SeedPhraseNavigator' }, home])],
    ['a key of a route out of sight', inApp([{ name: 'UniversalLogin', params: { pk: 'abc' } }, home])],
    ['a key under any name', inApp([{ name: 'Profile', params: { email: key.slice(8) } }])],
    [
      'a phrase for an inner route',
      inApp([{ name: 'Tabs', params: { screen: 'X', params: { words: [phrase] } } }]),
    ],
    ['a key in a path', inApp([{ name: 'UniversalLogin', path: 'login/abc' }])],
  ])('is not written with %s', (_, state) => expect(serializeState(state)).toBeUndefined());

  it('drops what navigators and screens were once told to open or to show', () => {
    // Tabs has a state here, so screen and params are dropped before the search for secrets, and
    // the key in them doesn't stop the saving.
    const told = { screen: 'UniversalLogin', params: { pk: key }, symbol: 'NEAR' };
    const state = { routes: [{ name: 'JarTerms' }, { name: 'Vote', params: { pollId: 4 } }] };
    expect(JSON.parse(serializeState(inApp([{ name: 'Tabs', params: told, state }]))!)).toEqual(
      inApp([{ name: 'Tabs', params: { symbol: 'NEAR' }, state }]),
    );
    // Once their only parameter is dropped, params become undefined, and JSON.stringify leaves the
    // property out.
    const home = { name: 'Home', params: { popupType: 'topup' } };
    const refused = { name: 'SecretPhraseLogin', params: { error: { title: 'Account not found' } } };
    expect(JSON.parse(serializeState(inApp([home, refused]))!)).toEqual(
      inApp([{ name: 'Home' }, { name: 'SecretPhraseLogin' }]),
    );
  });
});
