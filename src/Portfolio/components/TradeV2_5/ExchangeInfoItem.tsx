/*
 * Draws one card of the pair: the token's icon, the signed amount and, when it is known, the
 * balance. The side picks both the background and the message, so the sign comes from the text and
 * not from the amount. The symbol from the payment option is the key for both store reads, the
 * token and whether its balance has been read.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { ExchangeInfoItemBackground } from 'src/shared/ui/ExchangeInfoItemBackground';
import type { Tokens } from 'src/utils/decimal';
import { getWasBalanceRead } from '../../hooks/useBalanceReading';
import { useToken } from '../../hooks/useTokensData';
import type { PaymentMethod } from '../../trade/records';
import { TokenIcon } from '../FT/TokenIcon';

/**
 * The amounts show up to six decimals and drop trailing zeros, so 0.1234567 becomes 0.123457 and 2
 * stays 2. The balance keeps at least two, so 5 becomes 5.00.
 */
const messages = {
  buy: {
    id: 'Portfolio.components.TradeV2_5.ExchangeInfoItem.buy',
    defaultMessage: '+ {amount, number, ::.######} {currency}',
  },
  sell: {
    id: 'Portfolio.components.TradeV2_5.ExchangeInfoItem.sell',
    defaultMessage: '- {amount, number, ::.######} {currency}',
  },
  balance: {
    id: 'Portfolio.components.TradeV2_5.ExchangeInfoItem.balance',
    defaultMessage: 'Balance: {amount, number, ::.00####}',
  },
};

interface Props {
  side: 'buy' | 'sell';
  option: PaymentMethod;
  amount: Tokens;
}

/** One side of a trade: what it is, how much of it, and what the user has. */
export function ExchangeInfoItem({ side, option, amount }: Props) {
  const { symbol, icon_url } = option.data;
  const token = useToken(symbol);
  // A token can be known before its balance has been read, so both are checked below; otherwise an
  // unread amount would pass for a real balance.
  const wasRead = useAppSelector(getWasBalanceRead(symbol));
  return (
    <View style={styles.card}>
      <ExchangeInfoItemBackground side={side} />
      <TokenIcon iconUrl={icon_url} size={40} />
      <TextStyles.CalloutL style={styles.amount}>
        <FormattedMessage {...messages[side]} values={{ amount: Number(amount), currency: symbol }} />
      </TextStyles.CalloutL>
      {token && wasRead && (
        <TextStyles.Footnote style={styles.balance}>
          <FormattedMessage {...messages.balance} values={{ amount: token.amount }} />
        </TextStyles.Footnote>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', paddingHorizontal: rem(16), paddingVertical: rem(20) },
  amount: { marginTop: rem(12), textAlign: 'center' },
  balance: { marginTop: rem(4), textAlign: 'center', color: Colors.white80 },
});
