// The server learns of changes on the chain with a delay. These keep its cached list true until it has caught up.
import type { AppDispatch } from 'src/shared/store/hooks';
import { ZeroAmount, toRozivAmount } from 'src/utils/amounts';
import { BN, type Units } from 'src/utils/decimal';
import type { Jar, JarProduct, JarView, JarsInterest, ProductsById } from '../model/records';
import { growApi, type CachedJars } from './growApi';

function patchJars(dispatch: AppDispatch, change: (jars: CachedJars) => void): void {
  dispatch(growApi.util.updateQueryData('getJars', undefined, change));
}

function noteChange(jars: CachedJars, index: number | string): void {
  jars.changedAt = { ...jars.changedAt, [index]: Date.now() };
}

export const getJarFromJarView = (view: JarView, product: JarProduct, contract?: string): Jar => ({
  id: view.id,
  jar_index: view.id,
  product_id: view.product_id,
  contract_product_id: view.product_id,
  product,
  contract,
  state: 'active',
  principal_amount: toRozivAmount(view.principal),
  claimed_balance_amount: ZeroAmount,
  created_at: Number(view.created_at) / 1000,
  created_at_ms: view.created_at,
});

/** Puts the jars that only the contract knows so far at the front of the list. */
export const richifyJarsFromContract = (
  dispatch: AppDispatch,
  views: readonly JarView[],
  products: ProductsById,
  contractId: string | undefined,
) =>
  patchJars(dispatch, (jars) => {
    const { indexes, entities } = jars;
    for (const view of views) {
      // A refilled jar may be of a product that is no longer listed: the old jar knows it.
      const isAlike = (jar: Jar) => jar.product_id === view.product_id;
      const product = products[view.product_id] ?? Object.values(entities).find(isAlike)?.product;
      if (entities[view.id] || !product) continue;
      entities[view.id] = getJarFromJarView(view, product, contractId);
      indexes.unshift(view.id);
      noteChange(jars, view.id);
    }
  });

export const markJarsAsWithdrawn = (dispatch: AppDispatch, indexes: readonly number[]) =>
  patchJars(dispatch, (jars) => {
    for (const index of indexes) {
      const jar = jars.entities[index];
      if (!jar) continue;
      jar.state = 'closed';
      noteChange(jars, index);
    }
  });

export const markJarAsWithdrawn = (dispatch: AppDispatch, index: number) =>
  markJarsAsWithdrawn(dispatch, [index]);

/**
 * Adds what a claim has just paid to each jar's claimed interest. A jar that was reloaded since the swipe holds it
 * already.
 */
export const updateJarsClaimedBalances = (
  dispatch: AppDispatch,
  { detailed }: Pick<JarsInterest, 'detailed'>,
  claimedBefore: Record<string, Units>,
) =>
  patchJars(dispatch, (jars) => {
    for (const [index, claimed] of Object.entries(detailed)) {
      const jar = jars.entities[index];
      if (!jar || jar.claimed_balance_amount.roziv !== claimedBefore[index]) continue;
      jar.claimed_balance_amount = toRozivAmount(new BN(jar.claimed_balance_amount.roziv).plus(claimed));
      noteChange(jars, index);
    }
  });
