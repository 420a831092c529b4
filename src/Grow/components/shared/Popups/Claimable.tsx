/*
 * Explains in a popup what the claimable sum is made of and where it goes once claimed, with the
 * layout left to Base and the ground to Card.
 */
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { Base } from './Base';
import { Card } from './Card';

const messages = {
  title: { id: 'Grow.components.shared.Popups.Claimable.title', defaultMessage: 'Claimable earnings' },
  body: {
    id: 'Grow.components.shared.Popups.Claimable.body',
    defaultMessage:
      'The combined earnings from Jars available to Claim. Claimed earnings will move to your Available Balance.',
  },
};

export const Claimable = ({ close }: PopupBodyProps) => (
  <Card>
    <Base {...messages} close={close} />
  </Card>
);
