/*
 * Lists the native and the bridged USDC as two cards, and hands the symbol of the pressed one to
 * the caller. It only asks: closing whatever surrounds it is left to the caller.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { TextStyles, rem } from 'src/shared/design';
import { useToken } from '../../hooks/useTokensData';
import { TokenCard, TokenCardSize, TokenCardType } from '../FT/TokenCard';

const messages = {
  title: { id: 'Portfolio.components.Send.USDCSelection.title', defaultMessage: 'Select token' },
};

export function USDCSelection({ onPress }: { onPress: (symbol: string) => void }) {
  // Added to the bottom padding, so the last card stays clear of the system's home indicator.
  const { bottom } = useSafeAreaInsets();
  const native = useToken(TokenSymbol.NUSDC);
  const bridged = useToken(TokenSymbol.USDC);
  // With one token or none there is no choice to offer. `USDCSelectionBottomSheet` doesn't present
  // itself in that case and passes on the only token directly.
  if (!native || !bridged) return null;

  return (
    <View style={[styles.content, { paddingBottom: bottom + rem(24) }]}>
      <TextStyles.TitleS role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      {[native, bridged].map((token) => (
        <TokenCard
          key={token.symbol}
          token={token}
          size={TokenCardSize.MEDIUM}
          type={TokenCardType.MULTICHAIN}
          onPress={({ symbol }) => onPress(symbol)}
          testID={`usdcChoice-${token.symbol}`}
        />
      ))}
    </View>
  );
}

/**
 * The side padding belongs to the content, as the sheet around it adds none here.
 */
const styles = StyleSheet.create({
  content: { gap: rem(8), paddingHorizontal: rem(16) },
  title: { marginTop: rem(4), marginBottom: rem(12), textAlign: 'center' },
});
