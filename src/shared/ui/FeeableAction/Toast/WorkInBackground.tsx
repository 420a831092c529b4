import { AmberMessage } from './Band';

export const WorkInBackground = () => (
  <AmberMessage
    id="shared.ui.FeeableAction.Toast.WorkInBackground.title"
    defaultMessage="<Bold>Your crypto is safe.</Bold> We’re working hard in the background to complete this transaction."
  />
);
