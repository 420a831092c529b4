import { AmberMessage } from './Band';

export const GasFeeSurge = () => (
  <AmberMessage
    id="shared.ui.FeeableAction.Toast.GasFeeSurge.title"
    defaultMessage="<Bold>Gas fee surge.</Bold> The blockchain is experiencing heavy traffic. Come back later for lower fees."
  />
);
