/*
 * Shows a title with a dimmer line of explanation under it, both translated through react-intl. It
 * takes no props and keeps no state; the heading role lets screen readers announce the title as a
 * heading.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

const messages = {
  title: { id: 'MultichainPortfolio.components.Deposit.Header.title', defaultMessage: 'Active addresses' },
  body: {
    id: 'MultichainPortfolio.components.Deposit.Header.body',
    defaultMessage: 'Receive or deposit tokens in your ROZIV Wallet from multiple chains',
  },
};

export const Header = () => (
  <View style={styles.texts}>
    <TextStyles.TitleM role="heading">
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    <TextStyles.BodyS style={styles.dim}>
      <FormattedMessage {...messages.body} />
    </TextStyles.BodyS>
  </View>
);

const styles = StyleSheet.create({ texts: { gap: rem(4) }, dim: { color: Colors.white60 } });
