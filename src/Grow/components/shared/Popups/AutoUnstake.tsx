/*
 * Explains in a popup that the earnings of such a jar come with emptying it.
 */
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { Base } from './Base';
import { Card } from './Card';

/**
 * The keys must stay title and body, since the whole object is spread into Base as its props.
 */
const messages = {
  title: {
    id: 'Grow.components.shared.Popups.AutoUnstake.title',
    defaultMessage: 'Claim earnings when you empty the Jar',
  },
  body: {
    id: 'Grow.components.shared.Popups.AutoUnstake.body',
    defaultMessage:
      'With this Jar, you cannot claim earnings in real time. To move your earnings to your Available Balance, click Empty Jar and follow the instructions.',
  },
};

export const AutoUnstake = ({ close }: PopupBodyProps) => (
  <Card>
    <Base {...messages} close={close} />
  </Card>
);
