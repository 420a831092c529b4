/*
 * Renders one row of a selection list for either a fiat currency or a token. The two kinds are
 * told apart by the presence of a balance field, and whatever only a token has (chain badge,
 * balance, price) hangs on that one check. A press reports the symbol to the parent, which decides
 * what the choice means.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { tradeScreen } from 'src/shared/testIds';
import { cut } from 'src/utils/decimal';
import type { FiatCurrency, TradeToken } from '../../../trade/records';
import { CardWithInset } from '../../FT/CardWithInset';
import { ChainSymbol, NearChainIcon, TokenIcon } from '../../FT/TokenIcon';

/**
 * The percent sign is plain text after the number, so the change must already be in percent: 2.5
 * gives (2.5%). The price always has two decimals, so 1.5 gives $1.50.
 */
const messages = {
  balance: {
    id: 'Portfolio.components.Trade.TokenSelection.CurrencyTile.balance',
    defaultMessage: '{value, number, ::.########}',
  },
  rate: {
    id: 'Portfolio.components.Trade.TokenSelection.CurrencyTile.rate',
    // eslint-disable-next-line no-template-curly-in-string
    defaultMessage: '${price, number, ::.00} ({percents, number, ::.##}%)',
  },
};

/**
 * For these symbols the chain description replaces the name as the subtitle.
 */
const TWO_KINDS: string[] = [TokenSymbol.NUSDC, TokenSymbol.USDC];

interface Props {
  currency: FiatCurrency | TradeToken;
  /**
   * Gets the tile's symbol, so one handler can serve a whole list.
   */
  onPress: (symbol: string) => void;
  disabled?: boolean;
  /**
   * Drops the price and its change as well, since they share a block with the balance.
   */
  hideBalance?: boolean;
  testID?: string;
}

/** A token or currency to choose. */
export const CurrencyTile = memo(function CurrencyTile({
  currency,
  onPress,
  disabled = false,
  hideBalance = false,
  testID,
}: Props) {
  const { symbol, name, icon_url } = currency;
  // This check also narrows the type. Further down, a token with a falsy balance loses the whole
  // block of figures, its price included.
  const token = 'balance' in currency ? currency : undefined;
  // An empty or absent description falls back to the name, because || skips any falsy value.
  const subtitle = (TWO_KINDS.includes(symbol) && token?.multichain_description) || name;
  return (
    <CardWithInset
      customBackground={<View style={styles.ground} />}
      disabled={disabled}
      style={disabled && styles.disabled}
      onPress={() => onPress(symbol)}
      testID={testID}
    >
      <View style={styles.row}>
        <View testID={tradeScreen.iconWrapper}>
          <TokenIcon iconUrl={icon_url} size={40} />
          {token?.chain === ChainSymbol.NEAR && <NearChainIcon />}
        </View>
        <View style={styles.names}>
          <TextStyles.CalloutL testID={tradeScreen.currencyTitleSymbol}>{symbol}</TextStyles.CalloutL>
          <TextStyles.Footnote style={styles.name} testID={tradeScreen.currencyTitleName}>
            {subtitle}
          </TextStyles.Footnote>
        </View>
        {!!token?.balance && !hideBalance && (
          <View style={styles.figures}>
            <TextStyles.CalloutM testID={tradeScreen.currencyBalance}>
              <FormattedMessage
                {...messages.balance}
                values={{ value: cut(token.balance || 0, 8).toNumber() }}
              />
            </TextStyles.CalloutM>
            {token.rates && (
              <TextStyles.Footnote style={styles.price} testID={tradeScreen.currencyPrice}>
                <FormattedMessage
                  {...messages.rate}
                  values={{ price: token.rates.usd ?? 0, percents: token.rates.usd_24h_change ?? 0 }}
                />
              </TextStyles.Footnote>
            )}
          </View>
        )}
      </View>
    </CardWithInset>
  );
});

/**
 * The automatic start margin on figures pushes them to the far end of the row, however short the
 * names are.
 */
const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white5 },
  disabled: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  names: { flexShrink: 1, gap: rem(2) },
  name: { color: Colors.white80 },
  figures: { marginStart: 'auto', alignItems: 'flex-end', gap: rem(2) },
  price: { color: Colors.white60 },
});
