import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Switch } from 'src/shared/ui/Switch';
import { Rising } from './Slide1';

const messages = {
  agreementHeader: {
    id: 'Portfolio.components.Trade.Intro.Slide2.agreementHeader',
    defaultMessage: 'Buy or sell some of the most popular tokens on NEAR',
  },
  agreement: {
    id: 'Portfolio.components.Trade.Intro.Slide2.agreement',
    defaultMessage:
      'By proceeding with the use of this feature, I acknowledge that this is a third-party API feature',
  },
};

interface Props {
  switchValue: boolean;
  onSwitchChange: (value: boolean) => void;
}

/** Asks the user to know whose service it is. */
export function Slide2({ switchValue, onSwitchChange }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.slide}>
      <Rising />
      <TextStyles.TitleS role="heading" style={styles.header}>
        <FormattedMessage {...messages.agreementHeader} />
      </TextStyles.TitleS>
      <View style={styles.card}>
        <TextStyles.Footnote style={styles.text}>
          <FormattedMessage {...messages.agreement} />
        </TextStyles.Footnote>
        <Switch
          value={switchValue}
          onValueChange={onSwitchChange}
          aria-label={formatMessage(messages.agreement)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1, gap: rem(16), paddingTop: rem(30), paddingBottom: rem(84), paddingHorizontal: rem(16) },
  header: { textAlign: 'center', marginTop: 'auto', paddingHorizontal: rem(24) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(24),
    padding: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  text: { flex: 1, color: Colors.white60 },
});
