/*
 * Shows an amount already transferred, to two decimals. It takes the finished figure, where
 * Withdrawable works its own out from a deposit.
 */
import { jarCreation } from 'src/shared/testIds';
import type { Tokens } from 'src/utils/decimal';
import { AmountCard } from '../shared/AmountCard';

const messages = {
  heading: { id: 'Grow.components.CeFiJarWithdraw.Withdrawn.heading', defaultMessage: 'Amount transferred' },
};

export const Withdrawn = ({ amount }: { amount: Tokens }) => (
  <AmountCard
    heading={messages.heading}
    amount={amount}
    precision={2}
    testID={jarCreation.withdrawnAnimatedInterest}
  />
);
