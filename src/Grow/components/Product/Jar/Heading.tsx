import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { View } from 'react-native';
import type { Tokens } from 'src/utils/decimal';
import { Figure } from '../../shared/Figure';
import { looks } from '../../shared/looks';
import { getJarProfit } from '../../../model/maths';
import type { Jar } from '../../../model/records';

const messages = {
  growing: { id: 'Grow.components.Product.Jar.Heading.growing', defaultMessage: 'Growing' },
  reward: { id: 'Grow.components.Product.Jar.Heading.reward', defaultMessage: 'Est. Reward' },
  amount: {
    id: 'Grow.components.Product.Jar.Heading.amount',
    defaultMessage: '{roziv} {amount, number, ::.######}',
  },
};

const tokens = (amount: Tokens) => <FormattedMessage {...messages.amount} values={{ amount }} />;

export const Heading = memo(function Heading({ jar }: { jar: Jar }) {
  return (
    <View style={[looks.row, looks.fill]}>
      <Figure title={messages.growing}>{tokens(jar.principal_amount.human)}</Figure>
      <View style={looks.divider} />
      <Figure title={messages.reward}>{tokens(getJarProfit(jar, jar.product).human.toString())}</Figure>
    </View>
  );
});
