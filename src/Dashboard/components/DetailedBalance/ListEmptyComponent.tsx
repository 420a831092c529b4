// What the feed shows while it has no items. @shared
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import emptyFeed from 'assets/images/portfolio/empty_feed.webp';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Button, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Loading } from 'src/shared/ui/Loading/Loading';

/**
 * The button's wording names ROZIV, and the handler below preselects that token, so the two have
 * to change together.
 */
const messages = {
  title: {
    id: 'Dashboard.components.DetailedBalance.ListEmptyComponent.title',
    defaultMessage: 'There is nothing here yet',
  },
  action: {
    id: 'Dashboard.components.DetailedBalance.ListEmptyComponent.action',
    defaultMessage: 'Send ROZIV for the first time',
  },
};

/**
 * Shares the face style with the empty state, so the spinner and the message that may follow it
 * are centred in the same area.
 */
export const ListLoadingComponent = () => <Loading style={styles.face} />;

export function ListEmptyComponent() {
  const { navigate } = useAppNavigation();
  // Navigates into a nested navigator: screen picks WalletSearch inside SendNavigator, and the
  // inner params reach that screen, which starts with ROZIV as the selected token.
  const send = () =>
    navigate('SendNavigator', { screen: 'WalletSearch', params: { selectedToken: TokenSymbol.ROZIV } });
  return (
    <View style={styles.face}>
      <FastImage source={emptyFeed} aria-hidden style={styles.picture} />
      <TextStyles.TitleS role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <Button onPress={send} style={styles.button}>
        <FormattedMessage {...messages.action} />
      </Button>
    </View>
  );
}

/**
 * With flexGrow the face fills the free height, so its content is centred, yet it can still grow
 * taller when the content needs more. The button's maxWidth keeps a long translation within the
 * padding.
 */
const styles = StyleSheet.create({
  face: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: rem(20), padding: rem(16) },
  picture: { width: rem(180), height: rem(140) },
  title: { textAlign: 'center' },
  button: { maxWidth: '100%' },
});
