/*
 * Shows the USDC balance as a card: the sum on top, a small card for each of the two tokens behind
 * it, and the sum again in a footer. The sum and the tokens come from separate hooks, so this
 * component adds nothing up itself. Until the balance has been read, placeholders take the place
 * of both sums.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import type { TextStyleComponent } from 'libs/design-kit/createTextStyle';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { portfolioScreen } from 'src/shared/testIds';
import { AmountPlaceholder } from 'src/shared/ui/AmountPlaceholder';
import { cut } from 'src/utils/decimal';
import { getWasBalanceRead } from '../../../hooks/useBalanceReading';
import { useToken } from '../../../hooks/useTokensData';
import { useUSDCData } from '../../../hooks/useUITokenList';
import { CardWithInset } from '../CardWithInset';
import { TokenCard, TokenCardSize, TokenCardType } from '../TokenCard';

const messages = {
  header: {
    id: 'Portfolio.components.FT.BalanceBreakdown.NearUSDCBalanceBreakdownCard.header',
    defaultMessage: 'Available',
  },
  footer: {
    id: 'Portfolio.components.FT.BalanceBreakdown.NearUSDCBalanceBreakdownCard.footer',
    defaultMessage: 'Total balance',
  },
  totalBalance: {
    id: 'Portfolio.components.FT.BalanceBreakdown.NearUSDCBalanceBreakdownCard.totalBalance',
    defaultMessage: '{value, number, ::.00####} USDC',
  },
};

export function NearUSDCBalanceBreakdownCard() {
  // A token that isn't known yet is left out, and its card with it. The sum doesn't depend on this
  // list.
  const tokens = [useToken(TokenSymbol.NUSDC), useToken(TokenSymbol.USDC)].filter(
    (token) => token !== undefined,
  );
  // The 0 covers missing data. It reaches the screen only once `wasRead` is true, so an unread
  // balance can't pass for an empty one.
  const value = useUSDCData()?.amount ?? 0;
  const wasRead = useAppSelector(getWasBalanceRead(TokenSymbol.USDC));
  // A function to call, not a component: a component created anew in each render would be
  // unmounted and mounted again every time. The value is cut to six places, as many as the message
  // shows at most, and the message fills up to two, so 1.5 reads 1.50 in English.
  const renderTotal = (Figure: TextStyleComponent) =>
    wasRead ? (
      <Figure>
        <FormattedMessage {...messages.totalBalance} values={{ value: cut(value, 6).toNumber() }} />
      </Figure>
    ) : (
      <AmountPlaceholder style={styles.placeholder} />
    );

  // The card's own padding is set to zero so that the footer's tinted ground reaches the edges.
  // The block and the footer bring their own padding.
  return (
    <CardWithInset horizontalPadding={0} verticalPadding={0} testID={portfolioScreen.balanceBreakdown}>
      <View style={styles.block}>
        <View style={styles.header}>
          <TextStyles.BodyS style={styles.label}>
            <FormattedMessage {...messages.header} />
          </TextStyles.BodyS>
          {renderTotal(TextStyles.TitleS)}
        </View>
        {tokens.map((token) => (
          <TokenCard
            key={token.symbol}
            token={token}
            size={TokenCardSize.SMALL}
            type={TokenCardType.MULTICHAIN}
          />
        ))}
      </View>
      <View style={styles.footer}>
        <TextStyles.BodyS style={styles.label}>
          <FormattedMessage {...messages.footer} />
        </TextStyles.BodyS>
        {renderTotal(TextStyles.CalloutL)}
      </View>
    </CardWithInset>
  );
}

const styles = StyleSheet.create({
  block: { gap: rem(8), padding: rem(16) },
  header: { marginBottom: rem(4) },
  label: { color: Colors.white60 },
  placeholder: { width: rem(96), height: rem(20), borderRadius: rem(8) },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: rem(12),
    paddingHorizontal: rem(16),
    backgroundColor: Colors.white5,
  },
});
