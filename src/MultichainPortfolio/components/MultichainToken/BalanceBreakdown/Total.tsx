/*
 * Shows a token's balance under the title of the total, as a row without a fiat line. The symbol
 * serves twice: the hook finds the balance by it, and the message prints it after the amount.
 */
import { FormattedMessage } from 'react-intl';
import { useMultichainTokenBalanceHuman } from '../../../hooks/useMultichainToken';
import { Row } from './Row';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.Total.title',
    defaultMessage: 'Total balance',
  },
  value: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.Total.value',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
};

export function Total({ symbol }: { symbol: string }) {
  const { tokenBalance: amount } = useMultichainTokenBalanceHuman(symbol);
  return (
    <Row
      title={<FormattedMessage {...messages.title} />}
      value={<FormattedMessage {...messages.value} values={{ amount, symbol }} />}
    />
  );
}
