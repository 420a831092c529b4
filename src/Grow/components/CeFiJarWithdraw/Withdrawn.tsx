import { jarCreation } from 'src/shared/testIds';
import { AmountCard } from '../shared/AmountCard';

const messages = {
  heading: { id: 'Grow.components.CeFiJarWithdraw.Withdrawn.heading', defaultMessage: 'Amount transferred' },
};

export const Withdrawn = ({ amount }: { amount: string }) => (
  <AmountCard
    heading={messages.heading}
    amount={amount}
    precision={2}
    testID={jarCreation.withdrawnAnimatedInterest}
  />
);
