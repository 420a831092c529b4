import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FormattedMessage } from 'react-intl';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Band } from './Band';

const unknown = (
  <FormattedMessage
    id="shared.ui.FeeableAction.Toast.Error.unknown"
    defaultMessage="Something went wrong. Please try again later."
  />
);

const bold = (chunks: ReactNode) => (
  <TextStyles.CalloutM key="bold" style={styles.text}>
    {chunks}
  </TextStyles.CalloutM>
);

export const Error = ({ message = unknown }: { message?: ReactNode }) => (
  <Band colors={[Colors.red, Colors.red]} style={styles.row}>
    <TextStyles.Footnote style={styles.text}>
      <FormattedMessage
        id="shared.ui.FeeableAction.Toast.Error.error"
        defaultMessage="<Bold>Error.</Bold> {message}"
        values={{ message, Bold: bold }}
      />
    </TextStyles.Footnote>
  </Band>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(4) },
  text: { color: Colors.black, flexShrink: 1 },
});
