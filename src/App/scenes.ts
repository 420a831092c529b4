/*
 * Lists scenes of the app's outer states, such as its tab bar, update prompts, maintenance and
 * offline. A scene gives a route and the flags, user or steps that bring the state about; the two
 * helpers above the list build steps for states that need a reload or an earlier start.
 */
import type { Scene } from '../../e2e/Scene';

const fiveTabs = { feature_play_hub: true, feature_show_playhub_badge: true };
const still = { feature_bottom_bar_items_animatable: false };
const notice = {
  title: 'We’ll be right back',
  message: 'We are improving the wallet. Your tokens are safe.',
};

const withStoreBuild =
  (build: number): Scene['act'] =>
  async (wallet) => {
    // The build is set before the reload, and the scene goes on only once the prompt shows.
    await wallet.around('setStoreUpdate', { build });
    await wallet.page.reload();
    await wallet.getByText('Update your app').waitFor();
  };

/** A server that refuses the app sends no flags: the languages on offer are those kept from an earlier start. */
const outdateAfterFirstStart: Scene['prepare'] = async (wallet) => {
  // The wait begins before the app opens, since a response that came earlier would be missed.
  await Promise.all([wallet.page.waitForResponse(/config\.json/), wallet.open()]);
  // Leaves time for the answer to be kept before the server starts to refuse.
  await wallet.page.waitForTimeout(1500);
  await wallet.control('PUT update_required', true);
};

/**
 * Scenes that share a route are told apart by their names.
 */
export const scenes: Scene[] = [
  { route: 'Home', name: 'full-width bar', flags: { ...fiveTabs, ...still } },
  { route: 'Home', name: 'narrow bar', flags: fiveTabs, narrow: true },
  {
    route: 'Home',
    name: 'pill',
    flags: { feature_navigation_v2: false, feature_nft_battle: true, ...still },
  },
  { route: 'Home', name: 'soft update', flags: { soft_update_if_older_than: 2 } },
  { route: 'Home', name: 'new version', act: withStoreBuild(2) },
  { route: 'Home', name: 'downloaded', act: withStoreBuild(-1) },
  {
    route: 'Home',
    name: 'maintenance notice',
    flags: { feature_crypto_maintenance_toast: { ...notice, routes: ['home'] } },
  },
  {
    route: 'Home',
    name: 'offline',
    act: (wallet) => wallet.around('setNetwork', { isConnected: false, isInternetReachable: false }),
    waitMs: 1500,
  },
  {
    route: 'HardUpdate',
    user: 'signedOut',
    prepare: outdateAfterFirstStart,
  },
  { route: 'Maintenance', user: 'signedOut', flags: { feature_crypto_maintenance_screen: notice } },
  { route: 'Learn', name: 'not built' },
  { route: 'DevMenu', prepare: (wallet) => wallet.control('PATCH settings', { hasDevMenu: true }) },
];
