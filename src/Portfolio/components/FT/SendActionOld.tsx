/*
 * Draws the swipe control that confirms a transfer; it holds no state and hands disabled and
 * onSwipe straight to the accessory.
 */
import { FormattedMessage } from 'react-intl';
import { sendSummary } from 'src/shared/testIds';
import { Accessory } from 'src/shared/ui/Accessory';

const messages = {
  action: { id: 'Portfolio.components.FT.SendActionOld.action', defaultMessage: 'Confirm and transfer' },
};

export const SendActionOld = (props: { disabled?: boolean; onSwipe?: () => void }) => (
  <Accessory.Swipeable {...props} testID={sendSummary.swipeableButton}>
    <FormattedMessage {...messages.action} />
  </Accessory.Swipeable>
);
