/*
 * Shows a clock and a short title on amber. It builds on `AmberBand` and not on `AmberMessage`,
 * which has room for a sentence only, and its row style puts icon and text in one line. Options
 * passed to it are ignored.
 */
import { StyleSheet } from 'react-native';
import { FormattedMessage } from 'react-intl';
import { Colors, Icon, IconSize, IconType, TextStyles, rem } from 'src/shared/design';
import { AmberBand } from './Band';

const messages = {
  pendingTransaction: {
    id: 'shared.ui.FeeableAction.Toast.PendingTransaction.pendingTransaction',
    defaultMessage: 'Pending transaction',
  },
};

export const PendingTransaction = () => (
  <AmberBand style={styles.row}>
    <Icon type={IconType.CLOCK} size={IconSize.SMALL} color={Colors.darkPurple} />
    <TextStyles.FootnoteCaps style={styles.text}>
      <FormattedMessage {...messages.pendingTransaction} />
    </TextStyles.FootnoteCaps>
  </AmberBand>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(4) },
  text: { color: Colors.darkPurple },
});
