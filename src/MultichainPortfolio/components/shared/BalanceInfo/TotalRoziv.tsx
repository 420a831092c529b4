/*
 * Shows the ROZIV balance with its fiat worth below, like the figure for a single token but with
 * its own caption and two decimals for the fiat amount.
 */
import { FormattedMessage } from 'react-intl';
import { cut } from 'src/utils/decimal';
import { useMultichainTokenBalanceHuman } from '../../../hooks/useMultichainToken';
import { ROZIV } from '../../../store/multichainSelectors';
import { Block } from './Block';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.TotalRoziv.title',
    defaultMessage: '$ROZIV Total Balance',
  },
  value: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.TotalRoziv.value',
    defaultMessage: '{roziv}{total, number, ::.##}',
  },
  fiat: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.TotalRoziv.fiat',
    defaultMessage: '{fiatBalance, number, ::.##} {fiatCurrency}',
  },
};

export function TotalRoziv() {
  // The remaining fields fill the fiat message by name, so they must keep matching its
  // placeholders.
  const { tokenBalance: total, ...fiat } = useMultichainTokenBalanceHuman(ROZIV);
  // The balance is cut to two places first, so the formatter has no further decimals to round.
  return (
    <Block
      caption={messages.title}
      value={<FormattedMessage {...messages.value} values={{ total: cut(total, 2).toString() }} />}
      secondLine={<FormattedMessage {...messages.fiat} values={fiat} />}
    />
  );
}
