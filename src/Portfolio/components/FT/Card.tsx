/*
 * Draws the large card for one token: a chip with its icon and symbol, then the total balance and
 * what it is worth in USD. The symbol drives everything, from the token data and the balance
 * reading to the background picture. The amount and the worth are both read from one holding
 * object, so the two figures describe the same funds. Loading and error flags come separately,
 * from the balance reading and the prices state, and decide whether the worth is a number or a
 * dash.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import plainCard from 'assets/images/portfolio/card_big.webp';
import rozivCardLtr from 'assets/images/portfolio/roziv_card_big.webp';
import rozivCardRtl from 'assets/images/portfolio/roziv_card_big_rtl.webp';
import { byDirection } from 'libs/design-kit/mirrored';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { portfolioScreen } from 'src/shared/testIds';
import { ImageBackground } from 'src/shared/ui/FastImage/ImageBackground';
import { useBalanceReading } from '../../hooks/useBalanceReading';
import { usePricesState } from '../../hooks/usePricesState';
import { useToken } from '../../hooks/useTokensData';
import { useUSDCData } from '../../hooks/useUITokenList';
import { Balance, BalanceSize } from './Balance';
import { TokenIcon } from './TokenIcon';

const messages = {
  totalBalance: { id: 'Portfolio.components.FT.Card.totalBalance', defaultMessage: 'Total balance' },
  fiat: { id: 'Portfolio.components.FT.Card.fiat', defaultMessage: '{value, number, ::.00} USD' },
  fiatUndefined: { id: 'Portfolio.components.FT.Card.fiatUndefined', defaultMessage: '—' },
};

/**
 * Picked once, when the module loads, and used for ROZIV alone; other symbols get the plain
 * picture.
 */
const rozivCard = byDirection(rozivCardLtr, rozivCardRtl);

/** The head of a token's screen. */
export function Card({ symbol, style }: { symbol: string; style?: StyleProp<ViewStyle> }) {
  const token = useToken(symbol);
  const allUsdc = useUSDCData();
  // Either USDC symbol takes its amount and worth from the joint USDC data, so both cards show the
  // same figures. The icon is still read from the token itself.
  const holding = symbol === TokenSymbol.NUSDC || symbol === TokenSymbol.USDC ? allUsdc : token;
  const reading = useBalanceReading(symbol);
  // The tuple is read by position: loading, failed, loaded.
  const [arePricesLoading, havePricesFailed, havePricesLoaded] = usePricesState();
  // Prices are asked for every few seconds: the worth must not blink each time.
  const isWorthUnknown =
    (arePricesLoading && !havePricesLoaded) || havePricesFailed || reading.isLoading || reading.hasError;

  // During a repeated price request loading and loaded are both true, so the old worth stays; on
  // the first request loaded is false and the dash appears. The spread of the reading comes before
  // the other Balance props, so the explicit value and currency win over fields of the same name.
  // With no holding and clear flags, the worth is formatted from 0.
  return (
    <ImageBackground
      source={symbol === TokenSymbol.ROZIV ? rozivCard : plainCard}
      aria-hidden
      style={[styles.card, style]}
      testID={portfolioScreen.tokenCardBackground}
    >
      <View style={styles.chip}>
        <TokenIcon iconUrl={token?.iconUrl} size={24} testID={portfolioScreen.tokenCardIcon} />
        <TextStyles.CalloutL testID={portfolioScreen.tokenCardName}>{symbol}</TextStyles.CalloutL>
      </View>
      <View>
        <TextStyles.FootnoteCaps style={styles.dim} testID={portfolioScreen.tokenCardBalanceTitle}>
          <FormattedMessage {...messages.totalBalance} />
        </TextStyles.FootnoteCaps>
        <View style={styles.balance}>
          <Balance
            {...reading}
            value={holding?.exactAmount}
            currency={symbol}
            size={BalanceSize.BIG}
            withTicker
          />
        </View>
        <TextStyles.BodyM style={styles.dim} testID={portfolioScreen.fiatValue}>
          <FormattedMessage
            {...(isWorthUnknown ? messages.fiatUndefined : messages.fiat)}
            values={{ value: holding?.fiatValue ?? 0 }}
          />
        </TextStyles.BodyM>
      </View>
    </ImageBackground>
  );
}

/**
 * The hidden overflow cuts the background picture to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    gap: rem(16),
    minHeight: rem(190),
    padding: rem(20),
    borderRadius: rem(20),
    overflow: 'hidden',
    backgroundColor: Colors.white10,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: rem(8),
    padding: rem(6),
    paddingEnd: rem(14),
    borderRadius: rem(18),
    backgroundColor: Colors.darkPurple30,
  },
  balance: { justifyContent: 'center', minHeight: rem(47) },
  dim: { color: Colors.white80 },
});
