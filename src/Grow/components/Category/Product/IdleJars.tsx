/*
 * Sums up a product's idle jars in one line, their number on the left and their principal on the
 * right. Product shows it below the panel only if there are running jars too; without them the
 * idle jars get the full Body instead.
 */
import { FormattedMessage } from 'react-intl';
import { looks } from '../../shared/looks';
import { useIdleJarsLengthPerProduct, useIdleJarsPrincipalsPerProduct } from '../../../hooks/usePerProduct';
import type { JarProduct } from '../../../model/records';
import { TextStyles } from 'src/shared/design';
import { boldChunk } from 'src/shared/ui/chunk';
import { Line } from './Line';

/**
 * The Bold tag needs a value of the same name, passed along with the number.
 */
const messages = {
  jars: {
    id: 'Grow.components.Category.Product.IdleJars.jars',
    defaultMessage: 'Idle Jars <Bold>{number}</Bold>',
  },
  principals: {
    id: 'Grow.components.Category.Product.IdleJars.principals',
    defaultMessage: '{roziv}{principals, number, ::.##}',
  },
};

export function IdleJars({ product: { product_id } }: { product: JarProduct }) {
  const number = useIdleJarsLengthPerProduct(product_id);
  const principals = useIdleJarsPrincipalsPerProduct(product_id);
  return (
    <Line>
      <TextStyles.BodyS style={looks.shrink}>
        <FormattedMessage {...messages.jars} values={{ number, Bold: boldChunk }} />
      </TextStyles.BodyS>
      <TextStyles.CalloutL>
        <FormattedMessage {...messages.principals} values={{ principals }} />
      </TextStyles.CalloutL>
    </Line>
  );
}
