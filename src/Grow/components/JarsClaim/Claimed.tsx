/*
 * Shows the claimed amount handed in by the caller, unlike Claimable, which reads the running
 * total from the store.
 */
import { jarCreation } from 'src/shared/testIds';
import type { Tokens } from 'src/utils/decimal';
import { AmountCard } from '../shared/AmountCard';

/**
 * The keys double as AmountCard's prop names, since the object is spread into it.
 */
const messages = {
  heading: { id: 'Grow.components.JarsClaim.Claimed.heading', defaultMessage: 'You have claimed' },
  footnote: {
    id: 'Grow.components.JarsClaim.Claimed.footnote',
    defaultMessage: 'Tokens will appear in your Available Balance',
  },
};

export const Claimed = ({ amount }: { amount: Tokens }) => (
  <AmountCard {...messages} amount={amount} testID={jarCreation.claimAnimatedInterest} />
);
