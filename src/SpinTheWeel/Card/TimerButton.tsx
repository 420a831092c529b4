/*
 * Puts this card's own wording on the shared timer pill and hands on its props.
 */
import { TimerPill, type TimerProps } from '../ui/TimerPill';

const messages = {
  title: {
    id: 'SpinTheWeel.Card.TimerButton.title',
    defaultMessage: 'Spin again in: <Bold>{hours}h:{minutes}m:{seconds}s</Bold>',
  },
};

export const TimerButton = (props: TimerProps) => <TimerPill title={messages.title} {...props} />;
