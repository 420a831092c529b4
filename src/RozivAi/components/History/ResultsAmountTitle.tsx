/*
 * Tells how many results were found, with the number in bold and a line below.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { boldChunk as bold } from 'src/shared/ui/chunk';

/**
 * The number is formatted for the locale and also picks the plural. In English, 1 gives "1 found
 * result", while 0 and 2 take "results". The `bold` tag is filled by the value of the same name,
 * so a translation has to keep that tag.
 */
const messages = {
  title: {
    id: 'RozivAi.components.History.ResultsAmountTitle.title',
    defaultMessage: '<bold>{value, number}</bold> found {value, plural, one {result} other {results}}',
  },
};

export const ResultsAmountTitle = ({
  resultsAmount,
  style,
}: {
  resultsAmount: number;
  style?: StyleProp<ViewStyle>;
}) => (
  <View style={[styles.box, style]}>
    <TextStyles.BodyM style={styles.words}>
      <FormattedMessage {...messages.title} values={{ value: resultsAmount, bold }} />
    </TextStyles.BodyM>
  </View>
);

const styles = StyleSheet.create({
  box: { paddingBottom: rem(10), borderBottomWidth: 1, borderColor: Colors.white10 },
  words: { color: Colors.white60 },
});
