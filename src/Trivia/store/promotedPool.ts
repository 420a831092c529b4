import type { RootState } from 'src/App/store/rootReducer';
import { links } from 'platform/links';
import { appApi } from 'src/shared/api/appApi';
import { warm } from 'src/shared/startUp';
import type { WalletStore } from 'src/shared/store/hooks';
import { isSameId, type Id } from 'src/utils/ids';
import { feature_trivia_api_access, feature_trivia_promo_pool_id } from '../flags';
import { fetchPool } from './triviaApi';
import { getPool } from './triviaSelectors';
import { triviaActions } from './triviaSlice';

export const getPromotedId = (state: RootState): Id | undefined =>
  feature_trivia_api_access.select(state) ? feature_trivia_promo_pool_id.select(state) : undefined;

const CONFIG_AGE_SECONDS = 30;

/** Asks which pool is promoted, unless the app has just done so: it may have slept since the last answer. */
export async function readPromotion({ dispatch }: WalletStore): Promise<void> {
  const request = { 'wallet.user_has_telegram_app': await links.canOpen('tg://').catch(() => false) };
  const { read } = warm(appApi.endpoints.getConfig, request);
  await read(dispatch, { subscribe: false, forceRefetch: CONFIG_AGE_SECONDS });
}

/** Reads the pool that is promoted now, or takes away one that isn't any more. */
export async function readPromotedPool({ dispatch, getState }: WalletStore): Promise<void> {
  const id = getPromotedId(getState());
  // The card of a pool that is no longer promoted would otherwise stay until the log-out.
  if (id) await dispatch(fetchPool(id));
  else dispatch(triviaActions.poolWithdrawn());
}

/**
 * Reads the promoted pool on the way into trivia, where there is no round to lose yet: a pool that was promoted before
 * must not keep the new one out. Its own answer may still arrive meanwhile, so it is looked at again.
 */
export async function enterPromotedPool(store: WalletStore): Promise<void> {
  dropOutdatedPool(store);
  await readPromotedPool(store);
  if (dropOutdatedPool(store)) await readPromotedPool(store);
}

/** Another pool than the stored one is promoted. */
export function getIsPoolOutdated(state: RootState): boolean {
  const [pool, promotedId] = [getPool(state), getPromotedId(state)];
  return pool !== undefined && promotedId !== undefined && !isSameId(pool.id, promotedId);
}

function dropOutdatedPool({ dispatch, getState }: WalletStore): boolean {
  const isOutdated = getIsPoolOutdated(getState());
  if (isOutdated) dispatch(triviaActions.poolOutdated());
  return isOutdated;
}
