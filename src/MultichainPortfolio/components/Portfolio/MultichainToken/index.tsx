/*
 * Joins the header and footer of one token into a single pressable card, passing nothing but the
 * symbol to both of them and to the page that a tap opens.
 */
import { StyleSheet } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { Footer } from './Footer';
import { Header } from './Header';

/** What the user has of a token, and what it costs. Opens the token's page. */
export function MultichainToken({ symbol }: { symbol: string }) {
  const { navigate } = useAppNavigation();
  return (
    <PressableScale
      delayAnimation
      onPress={() => navigate('MultichainToken', { symbol })}
      style={styles.card}
      testID={`multichainToken-${symbol}`}
    >
      <Header symbol={symbol} />
      <Footer symbol={symbol} />
    </PressableScale>
  );
}

/**
 * The footer paints a background with square corners, so the hidden overflow is what clips it to
 * the card's rounded ones.
 */
const styles = StyleSheet.create({
  card: { borderRadius: rem(16), backgroundColor: Colors.white5, overflow: 'hidden' },
});
