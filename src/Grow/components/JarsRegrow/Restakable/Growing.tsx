import { jarCreation } from 'src/shared/testIds';
import type { UnitsValue } from 'src/utils/decimal';
import { Total } from './Total';

const messages = {
  title: { id: 'Grow.components.JarsRegrow.Restakable.Growing.title', defaultMessage: 'Total to refill' },
  amount: {
    id: 'Grow.components.JarsRegrow.Restakable.Growing.amount',
    defaultMessage: '{roziv} {amount, number, ::.####}',
  },
};

export const Growing = ({ amount }: { amount: UnitsValue }) => (
  <Total
    messages={messages}
    amount={amount}
    titleTestID={jarCreation.restakeAllGrowingTitle}
    testID={jarCreation.restakeAllGrowingAmount}
  />
);
