/*
 * Rounds an amount to its token's precision and puts it into one of two messages supplied by the
 * caller.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useTokenPrecision } from 'src/shared/ui/AnimatedAmount/tokenPrecision';
import { BN, type Tokens } from 'src/utils/decimal';

interface Props {
  amount: Tokens;
  symbol?: string;
  /**
   * Both messages get the same values, amount and token, and may leave out the one they don't
   * need.
   */
  messages: Record<'rozivAmount' | 'amount', MessageDescriptor>;
}

/** The words for an amount: Roziv behind its sign, other tokens before their symbol. */
export function TokenAmount({ amount, symbol = '', messages }: Props) {
  // Rounded before formatting, so the message receives a plain string that is already cut to the
  // token's decimals.
  const rounded = new BN(amount).decimalPlaces(useTokenPrecision(symbol));
  return (
    <FormattedMessage
      {...(symbol === TokenSymbol.ROZIV ? messages.rozivAmount : messages.amount)}
      values={{ amount: rounded.toString(), token: symbol }}
    />
  );
}
