/*
 * Draws the bottom strip of a token card: the fiat price of one token and its change over 24
 * hours, both taken from the same price object of the token's balance.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useMultichainTokenBalance } from '../../../hooks/useMultichainToken';
import { PriceChange } from '../../shared/PriceChange';

/**
 * At most six decimals are shown, so 0.12345678 reads as 0.123457. The dollar sign before the
 * symbol is plain text, not part of the placeholder.
 */
const messages = {
  price: {
    id: 'MultichainPortfolio.components.Portfolio.MultichainToken.Footer.price',
    // eslint-disable-next-line no-template-curly-in-string
    defaultMessage: '{price, number, ::.######} {currency}/${symbol}',
  },
};

export function Footer({ symbol }: { symbol: string }) {
  const price = useMultichainTokenBalance(symbol)?.fiat_price;
  // With no balance or no price the whole strip is left out, rather than drawn with a zero.
  if (!price) return null;
  return (
    <View style={styles.row}>
      <TextStyles.Footnote numberOfLines={1} style={styles.price}>
        <FormattedMessage {...messages.price} values={{ ...price, price: String(price.price), symbol }} />
      </TextStyles.Footnote>
      <PriceChange change={price.price_24h_percentage_change} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(8),
    paddingVertical: rem(8),
    paddingHorizontal: rem(12),
    backgroundColor: Colors.white5,
  },
  price: { flexShrink: 1, color: Colors.white80 },
});
