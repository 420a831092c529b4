/*
 * Gives the shortage band its wording and the spendable amount for the relayer's fee.
 */
import { memo } from 'react';
import { cut, type Tokens } from 'src/utils/decimal';
import { ShortageBand } from './ShortageBand';

const messages = {
  title: { id: 'shared.ui.FeeableAction.Quote.GasFees.Footer.title', defaultMessage: 'Insufficient balance' },
  available: {
    id: 'shared.ui.FeeableAction.Quote.GasFees.Footer.available',
    defaultMessage: 'Available: <Bold>{roziv}{amount, number, ::.####}</Bold>',
  },
};

/** Says what there is to spend when that doesn't cover the quote. */
export const Footer = memo(function Footer({ available }: { available: Tokens }) {
  // Cut rather than rounded, so the text doesn't promise more than there is: 5.00009 becomes 5,
  // not 5.0001.
  return <ShortageBand messages={messages} amount={cut(available, 4).toString()} />;
});
