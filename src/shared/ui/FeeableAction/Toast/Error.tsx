/*
 * Tells of a failure on a red band: a bold lead word, then the message given or a general one. The
 * band takes a gradient, so the same red is passed twice to make it flat.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FormattedMessage } from 'react-intl';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { chunk } from '../../chunk';
import { Band } from './Band';

const messages = {
  unknown: {
    id: 'shared.ui.FeeableAction.Toast.Error.unknown',
    defaultMessage: 'Something went wrong. Please try again later.',
  },
  error: { id: 'shared.ui.FeeableAction.Toast.Error.error', defaultMessage: '<Bold>Error.</Bold> {message}' },
};

/**
 * An element rather than a string, so it is translated where it is rendered, inside the intl
 * provider. It steps in only when `message` is undefined; an empty string would be shown as given.
 */
const unknown = <FormattedMessage {...messages.unknown} />;

const bold = chunk(TextStyles.CalloutM, { color: Colors.black });

/**
 * In a module that imports it, this name hides the global `Error`.
 */
export const Error = ({ message = unknown }: { message?: ReactNode }) => (
  <Band colors={[Colors.red, Colors.red]} style={styles.row}>
    <TextStyles.Footnote style={styles.text}>
      <FormattedMessage {...messages.error} values={{ message, Bold: bold }} />
    </TextStyles.Footnote>
  </Band>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(4) },
  text: { color: Colors.black, flexShrink: 1 },
});
