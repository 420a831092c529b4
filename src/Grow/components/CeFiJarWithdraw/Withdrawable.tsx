/*
 * Shows what a legacy deposit would pay out, to two decimals. The amount is derived from the
 * deposit on each render, so it is not stored here.
 */
import { getDepositAmount } from '../../model/depositAmount';
import type { LegacyDeposit } from '../../model/records';
import { jarCreation } from 'src/shared/testIds';
import { AmountCard } from '../shared/AmountCard';

const messages = {
  heading: { id: 'Grow.components.CeFiJarWithdraw.Withdrawable.heading', defaultMessage: 'Amount' },
};

export const Withdrawable = ({ deposit }: { deposit: LegacyDeposit }) => (
  <AmountCard
    heading={messages.heading}
    hasCapitals
    amount={getDepositAmount(deposit)}
    precision={2}
    testID={jarCreation.withdrawableAnimatedInterest}
  />
);
