/*
 * Reports that the jar has been emptied and offers a way to close the screen. The amount card is
 * left out when the amount is an empty string; the header, the text about the transfer and the
 * close action are shown either way.
 */
import { FormattedMessage } from 'react-intl';
import type { Tokens } from 'src/utils/decimal';
import { Completion } from '../shared/Completion';
import { Withdrawn } from './Withdrawn';

const messages = {
  header: { id: 'Grow.components.JarWithdraw.Success.header', defaultMessage: 'Your Jar is now empty' },
  heading: {
    id: 'Grow.components.JarWithdraw.Success.heading',
    defaultMessage: 'Your $ROZIV will be transferred{br}within a few minutes',
  },
  close: { id: 'Grow.components.JarWithdraw.Success.close', defaultMessage: 'Close' },
};

/** The amount is empty when the contract has not told it. */
export const Success = ({ amount, onClose }: { amount: Tokens; onClose: () => void }) => (
  <Completion
    title={<FormattedMessage {...messages.header} />}
    heading={messages.heading}
    action={messages.close}
    onClose={onClose}
  >
    {!!amount && <Withdrawn amount={amount} />}
  </Completion>
);
