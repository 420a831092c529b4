/*
 * Chooses what a NEAR transfer's summary offers below its fees: a loader while a payment is under
 * way, the state of an unread balance, a way to top up, or the swipe that sends. The order of the
 * checks counts: a shortage is judged only once the balance is known, so an unread one isn't taken
 * for too small.
 */
import { FormattedMessage } from 'react-intl';
import { sendSummary } from 'src/shared/testIds';
import type { Tokens } from 'src/utils/decimal';
import { Accessory } from '../Accessory';
import { ActionLoader, TopUp } from '../FeeableAction/Quote/Action';
import { UnreadAction } from '../Unread';
import { useBalance } from './useBalance';

const messages = {
  total: { id: 'shared.ui.FeeableActionOnNear.Action.total', defaultMessage: 'Swipe to send' },
  topup: { id: 'shared.ui.FeeableActionOnNear.Action.topup', defaultMessage: 'Top up to pay gas fee' },
};

interface Props {
  amount: Tokens;
  loading: boolean;
  onSwipe: () => void;
}

export function Action({ amount, loading, onSwipe }: Props) {
  const { reading, isEnoughBalance } = useBalance();
  if (loading) return <ActionLoader />;
  if (!reading.isKnown) return <UnreadAction reading={reading} />;
  if (!isEnoughBalance(amount)) return <TopUp label={messages.topup} />;
  return (
    <Accessory.Swipeable onSwipe={onSwipe} testID={sendSummary.swipeableButton}>
      <FormattedMessage {...messages.total} />
    </Accessory.Swipeable>
  );
}
