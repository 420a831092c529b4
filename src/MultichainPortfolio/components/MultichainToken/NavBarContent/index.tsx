/*
 * Shows a token's identity and price in two centred lines for the navigation bar: icon, name and
 * symbol above, price and its change over 24 hours below. Both lines come from one balance entry,
 * so they appear together.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useMultichainTokenBalance } from '../../../hooks/useMultichainToken';
import { PriceChange } from '../../shared/PriceChange';

/**
 * At most six decimals are shown: in English a price of 1.2345678 becomes 1.234568.
 */
const messages = {
  price: {
    id: 'MultichainPortfolio.components.MultichainToken.NavBarContent.index.price',
    defaultMessage: '{price, number, ::.######} {currency}',
  },
};

export function NavBarContent({ symbol }: { symbol: string }) {
  const entry = useMultichainTokenBalance(symbol);
  // Without an entry there is neither a name nor a price, so the bar stays empty.
  if (!entry) return null;
  const { multichain_token: token, fiat_price } = entry;
  return (
    <View style={styles.lines}>
      <View style={styles.line}>
        <FastImage source={{ uri: token.icon_thumb_url }} style={styles.icon} />
        <TextStyles.CalloutL role="heading" numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.name}>
          {token.name}
        </TextStyles.CalloutL>
        <TextStyles.CalloutL numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.dim}>
          {token.symbol}
        </TextStyles.CalloutL>
      </View>
      <View style={styles.line}>
        <FittedLine as={TextStyles.Footnote} maxFontSizeMultiplier={1.2}>
          <FormattedMessage
            {...messages.price}
            values={{ price: String(fiat_price.price), currency: fiat_price.currency }}
          />
        </FittedLine>
        <PriceChange change={fiat_price.price_24h_percentage_change} />
      </View>
    </View>
  );
}

/**
 * Only the name may shrink. A long one is cut off within its single line, while the icon and the
 * symbol keep their width. The texts also limit the system's font scaling to 1.2, as a bar has
 * little height to spare.
 */
const styles = StyleSheet.create({
  lines: { alignItems: 'center', maxWidth: '100%' },
  line: { flexDirection: 'row', alignItems: 'center', gap: rem(4), maxWidth: '100%' },
  icon: { width: rem(16), height: rem(16), borderRadius: rem(8) },
  name: { flexShrink: 1 },
  dim: { color: Colors.white60 },
});
