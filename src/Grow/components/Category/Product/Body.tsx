/*
 * Shows principal, rewards and number of jars for one product, in a row of three figures. The
 * isIdle flag switches all three together, titles included, between running and idle jars. The
 * rewards are not read from the jars but worked out from the product's terms and the summed
 * principal.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Figure } from '../../shared/Figure';
import { looks } from '../../shared/looks';
import {
  useIdleJarsPerProduct,
  useIdleJarsPrincipalsPerProduct,
  useRunningJarsPerProduct,
  useRunningJarsPrincipalsPerProduct,
} from '../../../hooks/usePerProduct';
import { getTermProfit } from '../../../model/maths';
import type { JarProduct } from '../../../model/records';
import { rem } from 'src/shared/design';
import { BN } from 'src/utils/decimal';

/**
 * The amounts keep two decimals at most: 12.346 becomes 12.35, and 5 stays 5.
 */
const messages = {
  amount: {
    id: 'Grow.components.Category.Product.Body.amount',
    defaultMessage: '{roziv} {amount, number, ::.##}',
  },
  growing: { id: 'Grow.components.Category.Product.Body.growing', defaultMessage: 'Growing' },
  rewards: { id: 'Grow.components.Category.Product.Body.rewards', defaultMessage: 'Rewards' },
  activeJars: { id: 'Grow.components.Category.Product.Body.activeJars', defaultMessage: 'Active Jars' },
  idlePrincipal: {
    id: 'Grow.components.Category.Product.Body.idlePrincipal',
    defaultMessage: 'Idle in Jars',
  },
  idleJars: { id: 'Grow.components.Category.Product.Body.idleJars', defaultMessage: 'Idle Jars' },
};

/**
 * The formatter is given a string, as it doesn't know BN.
 */
const tokens = (amount: BN) => (
  <FormattedMessage {...messages.amount} values={{ amount: amount.toString() }} />
);

/** Three figures of the product's running jars, or of its idle ones. The rewards are those of the whole term. */
export const Body = memo(function Body({
  product,
  isIdle = false,
}: {
  product: JarProduct;
  isIdle?: boolean;
}) {
  // Running and idle values are both read whatever isIdle says, since hooks must not be called
  // conditionally; the choice is made afterwards.
  const running = useRunningJarsPerProduct(product.product_id);
  const idle = useIdleJarsPerProduct(product.product_id);
  const jars = isIdle ? idle : running;
  const runningPrincipals = useRunningJarsPrincipalsPerProduct(product.product_id);
  const idlePrincipals = useIdleJarsPrincipalsPerProduct(product.product_id);
  // One principal for all the jars, made a BN because getTermProfit is given it as well as tokens.
  const principals = new BN(isIdle ? idlePrincipals : runningPrincipals);

  return (
    <View style={[looks.row, styles.row]}>
      <Figure title={isIdle ? messages.idlePrincipal : messages.growing}>{tokens(principals)}</Figure>
      <View style={looks.divider} />
      <Figure title={messages.rewards}>{tokens(getTermProfit(product, principals))}</Figure>
      <View style={looks.divider} />
      <Figure title={isIdle ? messages.idleJars : messages.activeJars}>{jars.length}</Figure>
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingHorizontal: rem(16), paddingVertical: rem(12) } });
