import { Colors } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import type { UnitsValue } from 'src/utils/decimal';
import { Total } from './Total';

const messages = {
  title: { id: 'Grow.components.JarsRegrow.Restakable.Profit.title', defaultMessage: 'Total rewards' },
  amount: {
    id: 'Grow.components.JarsRegrow.Restakable.Profit.amount',
    defaultMessage: '{roziv} {amount, number, ::.####}',
  },
};

export const Profit = ({ amount }: { amount: UnitsValue }) => (
  <Total
    messages={messages}
    amount={amount}
    color={Colors.tealGreen}
    titleTestID={jarCreation.profitTitle}
    testID={jarCreation.profitAmount}
  />
);
