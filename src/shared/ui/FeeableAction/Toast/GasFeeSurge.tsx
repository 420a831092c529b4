/*
 * Shows a fixed amber notice about high network fees; options passed to it don't change the text.
 */
import { AmberMessage } from './Band';

const messages = {
  title: {
    id: 'shared.ui.FeeableAction.Toast.GasFeeSurge.title',
    defaultMessage:
      '<Bold>Gas fee surge.</Bold> The blockchain is experiencing heavy traffic. Come back later for lower fees.',
  },
};

export const GasFeeSurge = () => <AmberMessage {...messages.title} />;
