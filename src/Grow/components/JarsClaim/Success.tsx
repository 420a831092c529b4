import { FormattedMessage } from 'react-intl';
import type { Tokens } from 'src/utils/decimal';
import { Completion } from '../shared/Completion';
import { Claimed } from './Claimed';

const messages = {
  header: { id: 'Grow.components.JarsClaim.Success.header', defaultMessage: 'You claimed $ROZIV' },
  heading: {
    id: 'Grow.components.JarsClaim.Success.heading',
    defaultMessage: 'Your $ROZIV will be transferred{br}within a few minutes',
  },
  close: { id: 'Grow.components.JarsClaim.Success.close', defaultMessage: 'Close' },
};

export const Success = ({ amount, onClose }: { amount: Tokens; onClose: () => void }) => (
  <Completion
    title={<FormattedMessage {...messages.header} />}
    heading={messages.heading}
    action={messages.close}
    onClose={onClose}
  >
    <Claimed amount={amount} />
  </Completion>
);
