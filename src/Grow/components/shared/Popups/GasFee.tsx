/*
 * Explains in a popup why a gas fee is charged and which balance pays it; the close callback of
 * the presenter goes on to the button in Base.
 */
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { Base } from './Base';
import { Card } from './Card';

const messages = {
  title: { id: 'Grow.components.shared.Popups.GasFee.title', defaultMessage: 'Gas fee' },
  body: {
    id: 'Grow.components.shared.Popups.GasFee.body',
    defaultMessage:
      'A small gas fee is required to process transactions on the blockchain. Gas fees are charged in $ROZIV and deducted from your Available Balance.',
  },
};

export const GasFee = ({ close }: PopupBodyProps) => (
  <Card>
    <Base {...messages} close={close} />
  </Card>
);
