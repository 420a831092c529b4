import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { portfolioScreen } from 'src/shared/testIds';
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
  const tokens = [useToken(TokenSymbol.NUSDC), useToken(TokenSymbol.USDC)].filter(
    (token) => token !== undefined,
  );
  const value = useUSDCData()?.amount ?? 0;
  const total = <FormattedMessage {...messages.totalBalance} values={{ value }} />;

  return (
    <CardWithInset horizontalPadding={0} verticalPadding={0} testID={portfolioScreen.balanceBreakdown}>
      <View style={styles.block}>
        <View style={styles.header}>
          <TextStyles.BodyS style={styles.label}>
            <FormattedMessage {...messages.header} />
          </TextStyles.BodyS>
          <TextStyles.TitleS>{total}</TextStyles.TitleS>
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
        <TextStyles.CalloutL>{total}</TextStyles.CalloutL>
      </View>
    </CardWithInset>
  );
}

const styles = StyleSheet.create({
  block: { gap: rem(8), padding: rem(16) },
  header: { marginBottom: rem(4) },
  label: { color: Colors.white60 },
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
