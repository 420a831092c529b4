import { getStateFromPath } from '@react-navigation/native';
import type { Store } from '@reduxjs/toolkit';
import { oneClickConnectActions } from 'src/Dashboard/store/transactionRequests/oneClickConnectSlice';
import { walletSelectorActions } from 'src/Dashboard/store/transactionRequests/walletSelectorSlice';
import { feature_play_hub } from 'src/PlayHub/flags';
import { feature_portfolio_l1_v2 } from 'src/Portfolio/hooks/usePortfolioConfig';
import { tgeClaimActions } from 'src/Portfolio/store/tgeClaimSlice';
import { linkPrefixes } from 'src/shared/links/linkPrefixes';
import { getPresentRoutes } from 'src/shared/navigation/routes';
import type { RouteEntry } from 'src/shared/navigation/types';
import { rewardsV2Flag } from 'src/shared/store/config/sharedFlags';
import { telegramActions } from 'src/shared/store/telegram/telegramSlice';
import { rootRoutes } from '../navigation/Navigator';
import { withoutNesting } from '../navigation/savedState';
import type { RootState } from '../store/rootReducer';
import { getQuery } from './incomingLinks';
import { getLinkTable } from './linkTable';

/** The routes that a link opens. Of each list the last one is in front. */
export interface LinkState {
  routes: { name: string; params?: object; state?: LinkState }[];
}

type AppStore = Pick<Store<RootState>, 'getState' | 'dispatch'>;

/** Stores what a link carries, and tells where it leads now. Nothing for one that leads nowhere. */
export function readLink(url: string, store: AppStore): LinkState | undefined {
  const path = getPath(url);
  if (path === undefined) return undefined;
  try {
    const state = parse(path, store);
    return state && keepPresent(state, rootRoutes, store.getState());
  } catch {
    // Escapes that can't be decoded.
    return undefined;
  }
}

/** What follows the prefix, with its query. A host that only begins like one of ours is none of ours. */
function getPath(url: string): string | undefined {
  const prefix = linkPrefixes.find(
    (start) => url.startsWith(start) && (start.endsWith('/') || /^($|[/?#])/.test(url.slice(start.length))),
  );
  return prefix && url.slice(prefix.length).replace(/^\/+|#.*/g, '');
}

function parse(path: string, { getState, dispatch }: AppStore): LinkState | undefined {
  const transfer = parseTransfer(path);
  if (transfer) return transfer;

  storePayloads(path, dispatch);
  if (path.includes('account-recovery')) {
    return inTab('AuthTab', { name: 'Login', params: { triggerSocialLogin: true } });
  }
  const table = getLinkTable({
    hasOffers: rewardsV2Flag.select(getState()),
    hasPlayHub: feature_play_hub.select(getState()),
    hasOtherChains: feature_portfolio_l1_v2.select(getState()),
  });
  return getStateFromPath(path, table) as LinkState | undefined;
}

function parseTransfer(path: string): LinkState | undefined {
  const segments = path.replace(/\?.*/, '').split('/');
  const at = segments.findLastIndex((segment) => segment === 'send' || segment === 'receive');
  if (at < 0) return undefined;

  const [tab, next, token = ''] = segments.slice(at);
  if (next !== 'token' || !token) {
    return inTab('HomeTab', { name: 'Home' }, { name: 'Transfer', params: { tab } });
  }
  // The screen finds the token whatever the case, once the list is known.
  const search = { name: 'WalletSearch', params: { selectedToken: decodeURIComponent(token) } };
  return inTab(
    'HomeTab',
    { name: 'Home' },
    { name: 'Transfer', params: { tab: 'send' } },
    { name: 'SendNavigator', state: { routes: [search] } },
  );
}

/** The sheets that watch these slices open by themselves. */
function storePayloads(path: string, dispatch: AppStore['dispatch']): void {
  const query = Object.fromEntries(getQuery(path));
  if (path.includes('one-click-connect/transaction/?instructions=') && query.instructions) {
    dispatch(oneClickConnectActions.setInstructions(query.instructions));
  }
  if (path.includes('wallet-selector?hash_id=') && query.hash_id && query.requester_name) {
    dispatch(walletSelectorActions.setData({ hashId: query.hash_id, requesterName: query.requester_name }));
  }
  if (path.includes('telegram-connect?token=')) {
    if (query.token) dispatch(telegramActions.setConnectionToken(query.token));
    if (query.redirect_url) dispatch(telegramActions.setRedirectUrl(query.redirect_url));
  }
  if (path.includes('tge-claim')) dispatch(tgeClaimActions.showTgeClaim());
}

const inTab = (name: string, ...routes: LinkState['routes']): LinkState => ({
  routes: [
    { name: 'App', state: { routes: [{ name: 'Tabs', state: { routes: [{ name, state: { routes } }] } }] } },
  ],
});

/**
 * A link to a sheet or tab that doesn't exist now leads nowhere; one to a missing screen of a tab leads to the tab.
 * Without a tree, the routes are the pages of a screen's own top tabs.
 */
function keepPresent(
  link: LinkState,
  tree: readonly RouteEntry[] | undefined,
  state: RootState,
): LinkState | undefined {
  const present = tree && getPresentRoutes(tree, state);
  const routes: LinkState['routes'] = [];
  for (const route of link.routes) {
    const { name } = route;
    const entry = present?.find((candidate) => candidate.name === name);
    if ((present && !entry) || namesBuiltIn(route)) return undefined;
    const inner = route.state && keepPresent(route.state, entry?.children, state);
    if (route.state && !inner && !name.endsWith('Tab')) return undefined;
    routes.push({ name, params: getParams(route), state: inner });
  }
  return { routes };
}

/** Screens look symbols and ids up in tables, and every table has a "constructor". A user may well be called so. */
const namesBuiltIn = ({ params = {} }: LinkState['routes'][number]) =>
  Object.entries(params).some(([name, value]) => name !== 'username' && String(value) in Object.prototype);

/** A link's query becomes parameters, but must not pick screens that the table doesn't offer. */
function getParams({ name, params }: LinkState['routes'][number]): object | undefined {
  return name === 'ViewPrivateKey' ? { isOpenedByLink: true } : withoutNesting(params);
}
