/*
 * Sums up the refillable idle jars and groups them by product, with each jar's profit reckoned at
 * the rate of its own product.
 */
import { useMemo } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import { sumRozivAmounts, toRozivAmount } from 'src/utils/amounts';
import { getJarProfit } from '../model/maths';
import type { Jar } from '../model/records';
import { getTotalRestakableJarsSelector } from '../store/jarListSelectors';
import { useDeFiJarsConfig } from './useDeFiJarsConfig';

function groupByProduct(jars: readonly Jar[]): Record<string, Jar[]> {
  const groups: Record<string, Jar[]> = {};
  // A jar whose product is missing gets into no group. The first jar of a product creates its
  // list, and later ones join it in their original order.
  for (const jar of jars) if (jar.product) (groups[jar.product.id] ??= []).push(jar);
  return groups;
}

/** The idle jars whose own products allow a refill, and what one more term in those would bring. */
export function useRestakable() {
  // The factory runs once for a mounted component. Called in each render, it would make a new
  // selector every time and lose whatever the old one had cached.
  const restakableJars = useAppSelector(useMemo(() => getTotalRestakableJarsSelector(), []));
  const { isRestakeAllEnabled } = useDeFiJarsConfig();
  const totals = useMemo(
    () => ({
      principals: sumRozivAmounts(restakableJars.map(({ principal_amount }) => principal_amount)),
      potentialProfit: sumRozivAmounts(
        restakableJars.map((jar) => toRozivAmount(getJarProfit(jar, jar.product).roziv)),
      ),
      /** By the server's id of the product. */
      jarsByProduct: groupByProduct(restakableJars),
    }),
    [restakableJars],
  );
  return { ...totals, restakableJars, canRestake: isRestakeAllEnabled && restakableJars.length > 0 };
}
