/*
 * Titles the shared timer pill with this card's own message and passes its props along.
 */
import { TimerPill, type TimerProps } from '../ui/TimerPill';

const messages = {
  title: {
    id: 'SpinTheWeel.CardV2.TimerButton.title',
    defaultMessage: 'Spin again in: <Bold>{hours}h:{minutes}m:{seconds}s</Bold>',
  },
};

export const TimerButton = (props: TimerProps) => <TimerPill title={messages.title} {...props} />;
