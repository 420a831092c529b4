/*
 * Offers to start a jar of a product that has no active one. Product also shows it when closed
 * jars remain and the product is still available.
 */
import { FormattedMessage } from 'react-intl';
import { looks } from '../../shared/looks';
import { useStartJar } from '../../../hooks/useStartJar';
import type { JarProduct } from '../../../model/records';
import { Button, ButtonBorderRadius, ButtonColor, ButtonSize, TextStyles } from 'src/shared/design';
import { Line } from './Line';

const messages = {
  title: {
    id: 'Grow.components.Category.Product.NoJars.title',
    defaultMessage: 'Make this Jars work for you',
  },
  cta: { id: 'Grow.components.Category.Product.NoJars.cta', defaultMessage: 'Start growing' },
};

export function NoJars({ product }: { product: JarProduct }) {
  // The button starts a jar even where a press on the card would open the product, as it does when
  // there are closed jars.
  const startJar = useStartJar();
  return (
    <Line>
      <TextStyles.Footnote style={[looks.dim, looks.shrink]}>
        <FormattedMessage {...messages.title} />
      </TextStyles.Footnote>
      <Button
        size={ButtonSize.SMALL}
        color={ButtonColor.SEMIWHITE}
        borderRadius={ButtonBorderRadius.ROUNDED_8}
        onPress={() => startJar(product)}
      >
        <FormattedMessage {...messages.cta} />
      </Button>
    </Line>
  );
}
