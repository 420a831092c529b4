/*
 * Shows a pressable pill with a value worked out from the amount being bought, either in dollars
 * or in the token that is paid with. The component holds no mode of its own: a press only calls
 * the parent, which passes the mode back in.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { BN } from 'src/utils/decimal';
import { useToken } from '../../hooks/useTokensData';

const messages = {
  caption: {
    id: 'Portfolio.components.TradeV2_5.ExchangeRate.caption',
    defaultMessage: '{value, number, ::.######} {currency}',
  },
};

interface Props {
  buyAmount: string;
  buySymbol: string;
  paySymbol: string;
  /** What one token costs, in what is paid with. */
  exchangeRate: number;
  /** Whether the rate shows in dollars or in what is paid with. */
  mode: 'fiat' | 'crypto';
  onPress: () => void;
}

/** What the amount is worth. */
export function ExchangeRate({ buyAmount, buySymbol, paySymbol, exchangeRate, mode, onPress }: Props) {
  const price = useToken(buySymbol)?.fiatPrice ?? 0;
  const isFiat = mode === 'fiat';
  // With no amount entered, dollars fall back to 0 but crypto falls back to one token, so the pill
  // then reads as the plain rate. At a rate of 0.5, an amount of "4" gives 2 and an empty one
  // gives 0.5.
  const value = isFiat
    ? new BN(price).times(buyAmount || 0).toNumber()
    : new BN(exchangeRate).times(buyAmount || 1).toNumber();
  return (
    <TouchableOpacity role="button" onPress={onPress} style={[styles.pill, touchReach(rem(10))]}>
      <TextStyles.Footnote style={styles.text}>
        <FormattedMessage {...messages.caption} values={{ value, currency: isFiat ? 'USD' : paySymbol }} />
      </TextStyles.Footnote>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    paddingHorizontal: rem(14),
    paddingVertical: rem(6),
    borderRadius: rem(20),
    backgroundColor: Colors.white5,
  },
  text: { color: Colors.white80 },
});
