/*
 * Chooses among inviting to a first deposit, showing growth and offering a refill, from three
 * facts: idle jars, a principal, and a balance that could earn. Idle jars take precedence over the
 * plain panel, which remains as the fallback.
 */
import { usePotentialProfitOfAvailableBalance } from '../../hooks/useMaxAPYProduct';
import { useTotalRestakable } from '../../hooks/useTotalRestakable';
import { JarProductCategory, type JarProduct } from '../../model/records';
import { BN } from 'src/utils/decimal';
import { StartEarning } from '../GrowV2/Header/StartEarning';
import { ActiveJars } from './ActiveJars';
import { Growing } from './Growing';
import { GrowPanel } from './GrowPanel';
import { Restakable } from './Restakable';

interface Props {
  category?: JarProductCategory;
  product?: JarProduct;
  /** What the active jars of the category or product hold. */
  principals: BN;
  /**
   * Shown only in the plain panel; `Restakable` counts for itself.
   */
  runningJars: number;
  buttonType?: string;
}

/** What the header of a category or a product says and offers, by the user's situation. */
export function ScopedWidgets({ category, product, principals, runningJars, buttonType }: Props) {
  const { canRestake } = useTotalRestakable();
  const couldEarn = usePotentialProfitOfAvailableBalance().gt(0);
  const isGrowing = principals.gt(0);
  // If both are given, `Restakable` goes by the category.
  const scope = { category, productId: product?.product_id };

  // Needs all three conditions. With idle jars the refill is offered instead; with a principal of
  // 100 and none idle, `Growing` stands above the panel; with neither of these and nothing to
  // earn, the panel stands alone.
  if (!canRestake && !isGrowing && couldEarn) return <StartEarning category={category} product={product} />;
  return (
    <>
      {(canRestake || isGrowing) && <Growing {...scope} />}
      {canRestake ? (
        <Restakable {...scope} />
      ) : (
        <GrowPanel type={buttonType}>
          <ActiveJars count={runningJars} />
        </GrowPanel>
      )}
    </>
  );
}
