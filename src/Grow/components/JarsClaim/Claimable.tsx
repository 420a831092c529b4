/*
 * Shows the total interest that can be claimed, read from the store, so the card follows the store
 * without being given an amount.
 */
import { getTotalInterest } from '../../store/jarsSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { jarCreation } from 'src/shared/testIds';
import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import { AmountCard } from '../shared/AmountCard';

const messages = {
  heading: { id: 'Grow.components.JarsClaim.Claimable.heading', defaultMessage: 'You are about to claim' },
  footnote: {
    id: 'Grow.components.JarsClaim.Claimable.footnote',
    defaultMessage: 'Tokens will appear in your Available Balance',
  },
};

/**
 * The total is scaled by ROZIV_DECIMALS into human units before display. The selector hook may sit
 * inside the JSX because it runs on every render.
 */
export const Claimable = () => (
  <AmountCard
    {...messages}
    amount={getHumanAmount(useAppSelector(getTotalInterest), ROZIV_DECIMALS).toString()}
    headingTestID={jarCreation.claimableHeading}
    footnoteTestID={jarCreation.claimableFootnote}
    testID={jarCreation.claimableAnimatedInterest}
  />
);
