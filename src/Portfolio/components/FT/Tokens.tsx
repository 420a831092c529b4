import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { portfolioEvent } from '../../events';
import { useUITokenList } from '../../hooks/useUITokenList';
import type { TokenRow } from '../../store/tokenRows';
import { ClaimAvailableBadge } from '../TgeClaim/ClaimAvailableBadge';
import { TokenCard } from './TokenCard';

export function Tokens() {
  const { navigate } = useAppNavigation();
  const tokens = useUITokenList();

  const openDetails = ({ symbol }: TokenRow) => {
    analytics.trackEvent(portfolioEvent.L1_TOKEN_PRESSED, { symbol });
    navigate('TokenDetailsNavigator', { screen: 'TokenDetails', params: { symbol } });
  };

  return tokens.map((token) => (
    <View key={token.symbol} style={styles.item}>
      <TokenCard token={token} onPress={openDetails} testID={`token-${token.symbol}`} />
      {token.symbol === TokenSymbol.ROZIV && <ClaimAvailableBadge style={styles.badge} />}
    </View>
  ));
}

const styles = StyleSheet.create({
  item: { marginBottom: rem(8) },
  badge: { position: 'absolute', top: rem(-2), end: rem(-5) },
});
