/*
 * Shows a fixed, centred note in a bordered box about how long the tokens may take to arrive.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

const messages = {
  body: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.Caption.body',
    defaultMessage: 'It may take up to few minutes for your tokens to arrive to the recipient.',
  },
};

/**
 * Takes no props, so the words are the same for every network, token and amount.
 */
export const Caption = () => (
  <View style={styles.box}>
    <TextStyles.Footnote style={styles.text}>
      <FormattedMessage {...messages.body} />
    </TextStyles.Footnote>
  </View>
);

const styles = StyleSheet.create({
  box: { padding: rem(12), borderWidth: 1, borderRadius: rem(16), borderColor: Colors.white10 },
  text: { textAlign: 'center', color: Colors.white80 },
});
