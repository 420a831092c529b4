/*
 * Decides whether the refill card appears and which line closes it. The totals cover all
 * restakable jars whatever the scope, so a category's page offers the same refill as a product's.
 * The last line counts the running jars of the category or, failing that, of the product; with
 * neither it shows the lifetime earnings.
 */
import { useRunningJarsLengthPerCategory } from '../../../hooks/usePerCategory';
import { useRunningJarsLengthPerProduct } from '../../../hooks/usePerProduct';
import { useTotalRestakable } from '../../../hooks/useTotalRestakable';
import { JarProductCategory } from '../../../model/records';
import { ActiveJars } from '../ActiveJars';
import { LifetimeEarnings } from '../LifetimeEarnings';
import type { Scope } from '../Scope';
import { Base } from './Base';

/** Offers to refill all idle jars. Only its last line depends on the page. */
export function Restakable({ category, productId }: Scope) {
  const { canRestake, restakableJars, potentialProfit, payout } = useTotalRestakable();
  if (!canRestake) return null;
  return (
    <Base restakableJarsLength={restakableJars.length} profit={potentialProfit} payout={payout}>
      {category ? (
        <OfCategory category={category} />
      ) : productId ? (
        <OfProduct productId={productId} />
      ) : (
        <LifetimeEarnings />
      )}
    </Base>
  );
}

/**
 * A component of its own, like `OfProduct`, because a hook can't be called inside a condition:
 * only the chosen one mounts and runs its selector.
 */
const OfCategory = ({ category }: { category: JarProductCategory }) => (
  <ActiveJars count={useRunningJarsLengthPerCategory(category)} />
);

const OfProduct = ({ productId }: { productId: string }) => (
  <ActiveJars count={useRunningJarsLengthPerProduct(productId)} />
);
