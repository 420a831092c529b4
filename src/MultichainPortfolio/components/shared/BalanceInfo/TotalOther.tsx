/*
 * Shows one token's balance with its fiat worth below, and picks the number format by whether the
 * token is ROZIV.
 */
import { FormattedMessage } from 'react-intl';
import { cut } from 'src/utils/decimal';
import { isRoziv, useMultichainTokenBalanceHuman } from '../../../hooks/useMultichainToken';
import { Block } from './Block';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.TotalOther.title',
    defaultMessage: 'Total Balance',
  },
  rozivValue: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.TotalOther.rozivValue',
    defaultMessage: '{roziv}{amount, number, ::.##}',
  },
  value: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.TotalOther.value',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
  fiat: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.TotalOther.fiat',
    defaultMessage: '{fiatBalance, number, ::.######} {fiatCurrency}',
  },
};

/** The balance of one token, and its worth. */
export function TotalOther({ symbol }: { symbol: string }) {
  // What remains after tokenBalance goes to the fiat message as it is, so the hook's names
  // fiatBalance and fiatCurrency must match the placeholders there.
  const { tokenBalance, ...fiat } = useMultichainTokenBalanceHuman(symbol);
  // Message and amount are chosen as a pair. ROZIV is cut to two places before it is formatted;
  // other tokens keep their balance and the message shows up to six decimals.
  const [message, amount] = isRoziv(symbol)
    ? [messages.rozivValue, cut(tokenBalance, 2).toString()]
    : [messages.value, tokenBalance];
  return (
    <Block
      caption={messages.title}
      value={<FormattedMessage {...message} values={{ amount, symbol }} />}
      secondLine={<FormattedMessage {...messages.fiat} values={fiat} />}
    />
  );
}
