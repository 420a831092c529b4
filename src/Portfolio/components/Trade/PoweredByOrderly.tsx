/*
 * Sets a dimmed, translated caption before the exchange's logo in one centred row. It holds no
 * state.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { tradeScreen } from 'src/shared/testIds';
import { OrderlyLogo } from './OrderlyLogo';

const messages = {
  poweredBy: { id: 'Portfolio.components.Trade.PoweredByOrderly.poweredBy', defaultMessage: 'Powered by' },
};

/** Names the exchange behind the trades. */
export const PoweredByOrderly = () => (
  <View style={styles.row}>
    <TextStyles.Footnote style={styles.text} testID={tradeScreen.orderlyCaption}>
      <FormattedMessage {...messages.poweredBy} />
    </TextStyles.Footnote>
    <OrderlyLogo />
  </View>
);

/**
 * No direction is fixed here, unlike in the logo's own row, so in a right-to-left layout the
 * caption moves to the right of the logo.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: rem(4),
    marginTop: rem(8),
  },
  text: { color: Colors.white60 },
});
