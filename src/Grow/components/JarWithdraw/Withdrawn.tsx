/*
 * Shows the amount that came out of an emptied jar, with two digits of precision like the card
 * shown before the withdrawal.
 */
import { jarCreation } from 'src/shared/testIds';
import type { Tokens } from 'src/utils/decimal';
import { AmountCard } from '../shared/AmountCard';

/**
 * Spread straight into AmountCard, so the keys must match its `heading` and `footnote` props.
 */
const messages = {
  heading: { id: 'Grow.components.JarWithdraw.Withdrawn.heading', defaultMessage: 'Amount' },
  footnote: {
    id: 'Grow.components.JarWithdraw.Withdrawn.footnote',
    defaultMessage: 'Tokens will appear in your Available Balance',
  },
};

export const Withdrawn = ({ amount }: { amount: Tokens }) => (
  <AmountCard
    {...messages}
    amount={amount}
    precision={2}
    headingTestID={jarCreation.withdrawnHeading}
    footnoteTestID={jarCreation.withdrawnFootnote}
    testID={jarCreation.withdrawnAnimatedInterest}
  />
);
