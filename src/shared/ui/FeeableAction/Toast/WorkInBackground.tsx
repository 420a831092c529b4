/*
 * Shows a fixed amber notice that a transaction is still being completed; options don't change the
 * text.
 */
import { AmberMessage } from './Band';

const messages = {
  title: {
    id: 'shared.ui.FeeableAction.Toast.WorkInBackground.title',
    defaultMessage:
      '<Bold>Your crypto is safe.</Bold> We’re working hard in the background to complete this transaction.',
  },
};

export const WorkInBackground = () => <AmberMessage {...messages.title} />;
