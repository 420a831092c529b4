/*
 * Shows a token's available balance as a row, with its worth in fiat money underneath. One hook
 * supplies both figures.
 */
import { FormattedMessage } from 'react-intl';
import { useMultichainTokenBalanceHuman } from '../../../hooks/useMultichainToken';
import { Row } from './Row';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.Available.title',
    defaultMessage: 'Available',
  },
  value: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.Available.value',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
  fiat: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.Available.fiat',
    defaultMessage: '{fiatBalance, number, ::.######} {fiatCurrency}',
  },
};

export function Available({ symbol }: { symbol: string }) {
  // What remains in `fiat` is handed to the message as it is, so the hook's fields must keep the
  // names of the placeholders, fiatBalance and fiatCurrency.
  const { tokenBalance: amount, ...fiat } = useMultichainTokenBalanceHuman(symbol);
  return (
    <Row
      title={<FormattedMessage {...messages.title} />}
      value={<FormattedMessage {...messages.value} values={{ amount, symbol }} />}
      fiat={<FormattedMessage {...messages.fiat} values={fiat} />}
    />
  );
}
