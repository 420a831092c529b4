/*
 * Fills the screen with a spinner and a centred title naming the token that is being sent.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { TextStyles, rem } from 'src/shared/design';
import { Loading } from 'src/shared/ui/Loading/Loading';

const messages = {
  title: { id: 'Portfolio.components.Send.Loader.title', defaultMessage: 'SENDING {token}' },
};

/**
 * The symbol falls back to ROZIV only when it is `undefined`; an empty string would be shown as it
 * is. `aria-busy` tells screen readers that the work goes on.
 */
export const Loader = ({ tokenSymbol = TokenSymbol.ROZIV }: { tokenSymbol?: string }) => (
  <View role="progressbar" aria-busy style={styles.screen}>
    <Loading />
    <TextStyles.TitleM style={styles.title}>
      <FormattedMessage {...messages.title} values={{ token: tokenSymbol }} />
    </TextStyles.TitleM>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: rem(16), padding: rem(16) },
  title: { textAlign: 'center' },
});
