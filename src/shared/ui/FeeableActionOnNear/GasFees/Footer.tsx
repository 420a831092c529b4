/*
 * Warns that the balance doesn't cover the amount together with the reserve for gas, and draws
 * nothing while the balance is unread.
 */
import { cut, type Tokens } from 'src/utils/decimal';
import { ShortageBand } from '../../FeeableAction/Quote/GasFees/ShortageBand';
import { useBalance } from '../useBalance';

const messages = {
  title: { id: 'shared.ui.FeeableActionOnNear.GasFees.Footer.title', defaultMessage: 'Insufficient balance' },
  available: {
    id: 'shared.ui.FeeableActionOnNear.GasFees.Footer.available',
    defaultMessage: 'Available: <Bold>{amount, number, ::.######} NEAR</Bold>',
  },
};

export function Footer({ amount }: { amount: Tokens }) {
  const { reading, availableHuman, isEnoughBalance } = useBalance();
  if (!reading.isKnown || isEnoughBalance(amount)) return null;
  // The reserve isn't taken off here, so the sum shown may even exceed the amount a little.
  return <ShortageBand messages={messages} amount={cut(availableHuman, 6).toString()} />;
}
