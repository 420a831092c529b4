/*
 * Asks the user to confirm emptying a legacy deposit, showing its name, picture and amount. A
 * swipe calls onWithdraw; the withdrawal itself and any state of it belong to the caller.
 */
import { FormattedMessage } from 'react-intl';
import type { LegacyDeposit } from '../../model/records';
import { jarCreation } from 'src/shared/testIds';
import { Accessory } from 'src/shared/ui/Accessory';
import { Confirmation } from '../shared/Confirmation';
import { GrowTnC } from '../shared/GrowTnC';
import { Withdrawable } from './Withdrawable';

const messages = {
  heading: {
    id: 'Grow.components.CeFiJarWithdraw.Default.heading',
    defaultMessage: 'You are about to take out amount initially put inside the Jar and what you have earned',
  },
  action: { id: 'Grow.components.CeFiJarWithdraw.Default.action', defaultMessage: 'Swipe to confirm' },
};

export function Default({ deposit, onWithdraw }: { deposit: LegacyDeposit; onWithdraw: () => void }) {
  const { name, second_image } = deposit.deposit_option;
  // Terms and swipe control travel as one action, so Confirmation places them together and the
  // terms stand before the gesture that accepts them.
  const action = (
    <>
      <GrowTnC />
      <Accessory.Swipeable onSwipe={onWithdraw} testID={jarCreation.unstakeSwipeable}>
        <FormattedMessage {...messages.action} />
      </Accessory.Swipeable>
    </>
  );
  return (
    <Confirmation
      picture={{ uri: second_image }}
      pictureShare={0.65}
      title={name}
      heading={messages.heading}
      action={action}
    >
      <Withdrawable deposit={deposit} />
    </Confirmation>
  );
}
