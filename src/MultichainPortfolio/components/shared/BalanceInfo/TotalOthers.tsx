/*
 * Sums up the tokens other than the main one: their worth on the first line, their number on the
 * second.
 */
import { FormattedMessage } from 'react-intl';
import { useOtherTokensBalance } from '../../../hooks/useMultichainToken';
import { DEFAULT_CURRENCY } from '../../../store/records';
import { Block } from './Block';

/**
 * In English a count of 1 gives '1 Token', while 0 and 3 give '0 Tokens' and '3 Tokens'.
 */
const messages = {
  title: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.TotalOthers.title',
    defaultMessage: 'Other Tokens',
  },
  fiat: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.TotalOthers.fiat',
    defaultMessage: '{amount, number, ::.##} {currency}',
  },
  count: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.TotalOthers.count',
    defaultMessage: '{count, number} {count, plural, one {Token} other {Tokens}}',
  },
};

export function TotalOthers() {
  const { count, fiat } = useOtherTokensBalance();
  // The hook gives only a number here, so the currency is the store's default.
  const values = { amount: fiat, currency: DEFAULT_CURRENCY };
  return (
    <Block
      caption={messages.title}
      value={<FormattedMessage {...messages.fiat} values={values} />}
      secondLine={<FormattedMessage {...messages.count} values={{ count }} />}
    />
  );
}
