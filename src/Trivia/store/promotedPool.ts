import type { RootState } from 'src/App/store/rootReducer';
import type { WalletStore } from 'src/shared/store/hooks';
import { isSameId, type Id } from 'src/utils/ids';
import { feature_trivia_api_access, feature_trivia_promo_pool_id } from '../flags';
import { fetchPool } from './triviaApi';
import { getPool } from './triviaSelectors';
import { triviaActions } from './triviaSlice';

export const getPromotedId = (state: RootState): Id | undefined =>
  feature_trivia_api_access.select(state) ? feature_trivia_promo_pool_id.select(state) : undefined;

/** Reads the pool that is promoted now, or takes away one that isn't any more. */
export async function readPromotedPool({ dispatch, getState }: WalletStore): Promise<void> {
  const id = getPromotedId(getState());
  // Else the card of a pool that has ended would stay until the log-out.
  if (id) await dispatch(fetchPool(id));
  else dispatch(triviaActions.poolWithdrawn());
}

/**
 * For the way into trivia, where there is no round to lose yet: a pool that was promoted before must not keep the new
 * one out. Its own answer may still arrive meanwhile, so it is looked at again.
 */
export async function enterPromotedPool(store: WalletStore): Promise<void> {
  dropOutdatedPool(store);
  await readPromotedPool(store);
  if (dropOutdatedPool(store)) await readPromotedPool(store);
}

function dropOutdatedPool({ dispatch, getState }: WalletStore): boolean {
  const [pool, promotedId] = [getPool(getState()), getPromotedId(getState())];
  const isOutdated = pool !== undefined && promotedId !== undefined && !isSameId(pool.id, promotedId);
  if (isOutdated) dispatch(triviaActions.poolOutdated());
  return isOutdated;
}
