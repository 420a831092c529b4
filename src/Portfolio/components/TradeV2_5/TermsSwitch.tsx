/*
 * Shows a notice about third-party services with a switch beside it. The parent owns the value, so
 * the switch moves only when the parent passes the new one back.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Switch } from 'src/shared/ui/Switch';

const messages = {
  caption: {
    id: 'Portfolio.components.TradeV2_5.TermsSwitch.caption',
    defaultMessage: 'I understand exchange rates and services are powered by third-party API providers',
  },
};

interface Props {
  value: boolean;
  onValueChange: (value: boolean) => void;
}

/** Asks the user to know whose service it is. */
export function TermsSwitch({ value, onValueChange }: Props) {
  // The accessibility label has to be a plain string, which `FormattedMessage` doesn't give, so
  // the same caption is formatted here for the switch.
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      <TextStyles.Footnote style={styles.text}>
        <FormattedMessage {...messages.caption} />
      </TextStyles.Footnote>
      <Switch {...{ value, onValueChange }} accessibilityLabel={formatMessage(messages.caption)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(16) },
  text: { flex: 1, color: Colors.white60 },
});
