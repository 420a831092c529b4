/*
 * Shows the portfolio's total from the store, formatted with its currency, inside Block.
 */
import { FormattedMessage } from 'react-intl';
import { TextStyles } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { chunk } from 'src/shared/ui/chunk';
import { getPortfolio } from '../../../store/multichainSelectors';
import { Block } from './Block';

/**
 * At most two decimals are shown, so in English 1234.5 reads 1,234.5.
 */
const messages = {
  title: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.Total.title',
    defaultMessage: 'Portfolio Balance',
  },
  value: {
    id: 'MultichainPortfolio.components.shared.BalanceInfo.Total.value',
    defaultMessage: '{amount, number, ::.##} <Symbol>{symbol}</Symbol>',
  },
};

/**
 * Made once outside the component, so it stays the same between renders.
 */
const CurrencyChunk = chunk(TextStyles.TitleS);

/** The worth of everything, as the server adds it up. */
export function Total() {
  // Amount and currency come from one record, so they always belong together.
  const { total_fiat_balance: amount, total_fiat_currency: symbol } = useAppSelector(getPortfolio);
  const value = <FormattedMessage {...messages.value} values={{ amount, symbol, Symbol: CurrencyChunk }} />;
  return <Block caption={messages.title} value={value} />;
}
