/*
 * Shows what the given jars have brought in all, in a line of a product's card.
 */
import { FormattedMessage } from 'react-intl';
import { looks } from '../../shared/looks';
import { getJarProfit } from '../../../model/maths';
import type { Jar } from '../../../model/records';
import { TextStyles } from 'src/shared/design';
import { sum } from 'src/utils/lists';
import { Line } from './Line';

const messages = {
  title: { id: 'Grow.components.Category.Product.Reward.title', defaultMessage: 'Reward by this jar' },
  amount: {
    id: 'Grow.components.Category.Product.Reward.amount',
    defaultMessage: '{roziv}{amount, number, ::.##}',
  },
};

export function Reward({ jars }: { jars: Jar[] }) {
  // Each profit is worked out with the jar's own product. Only the total is rounded, by the
  // message: 0.004 and 0.004 make 0.01, where rounding each would give 0.
  const amount = sum(jars, (jar) => getJarProfit(jar, jar.product).human).toString();
  return (
    <Line>
      <TextStyles.Footnote style={[looks.dim, looks.shrink]}>
        <FormattedMessage {...messages.title} />
      </TextStyles.Footnote>
      <TextStyles.CalloutL>
        <FormattedMessage {...messages.amount} values={{ amount }} />
      </TextStyles.CalloutL>
    </Line>
  );
}
