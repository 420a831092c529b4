/*
 * Lists the user's tokens as cards that open the token's details. The list comes from a hook
 * already in its order, and the ROZIV card also carries a claim badge. An empty list hands over to
 * NoTokens, which shows placeholders only while balances load.
 */
import { StyleSheet, View } from 'react-native';
import { useBalanceState } from 'src/Dashboard/hooks/useBalanceState';
import { analytics } from 'src/shared/analytics/analytics';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { AmountPlaceholder } from 'src/shared/ui/AmountPlaceholder';
import { portfolioEvent } from '../../events';
import { useUITokenList } from '../../hooks/useUITokenList';
import type { TokenRow } from '../../store/tokenRows';
import { ClaimAvailableBadge } from '../TgeClaim/ClaimAvailableBadge';
import { TokenCard } from './TokenCard';

export function Tokens() {
  const { navigate } = useAppNavigation();
  const tokens = useUITokenList();

  // Shared by all cards, as TokenCard passes its row back. Only the symbol travels on, both to
  // analytics and as the route's parameter, so the details screen has to find the token by it.
  const openDetails = ({ symbol }: TokenRow) => {
    analytics.trackEvent(portfolioEvent.L1_TOKEN_PRESSED, { symbol });
    navigate('TokenDetailsNavigator', { screen: 'TokenDetails', params: { symbol } });
  };

  // Swapping in a component keeps the balance state hook out of the filled list.
  if (tokens.length === 0) return <NoTokens />;
  return tokens.map((token) => (
    <View key={token.symbol} style={styles.item}>
      <TokenCard token={token} onPress={openDetails} testID={`token-${token.symbol}`} />
      {token.symbol === TokenSymbol.ROZIV && <ClaimAvailableBadge style={styles.badge} />}
    </View>
  ));
}

/** The list comes with the balances. Where it can't be had, the total above it offers to read them again. */
function NoTokens() {
  const [isLoading] = useBalanceState();
  // Three grey cards stand in while loading; otherwise the result is false, which React renders as
  // nothing.
  return isLoading && [0, 1, 2].map((row) => <AmountPlaceholder key={row} style={styles.waiting} />);
}

/**
 * The badge reaches 2 units above and 5 beyond the end of its item, so clipping the item's
 * overflow would cut it.
 */
const styles = StyleSheet.create({
  waiting: { width: '100%', height: rem(88), marginBottom: rem(8), borderRadius: rem(16) },
  item: { marginBottom: rem(8) },
  badge: { position: 'absolute', top: rem(-2), end: rem(-5) },
});
