/*
 * Explains in a popup the fee for emptying a jar, by handing two messages and the presenter's
 * `close` to the common popup layout.
 */
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { Base } from './Base';
import { Card } from './Card';

const messages = {
  title: { id: 'Grow.components.shared.Popups.UnstakeFee.title', defaultMessage: 'Empty Jar fee' },
  body: {
    id: 'Grow.components.shared.Popups.UnstakeFee.body',
    defaultMessage:
      'A small fee is charged to emptying your Jars. This fee is deducted from the $ROZIV you put in your Jar.',
  },
};

/**
 * The spread passes `title` and `body` as props, so the keys of `messages` must keep the names
 * that `Base` takes.
 */
export const UnstakeFee = ({ close }: PopupBodyProps) => (
  <Card>
    <Base {...messages} close={close} />
  </Card>
);
