import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { NUMBER_OF_STEPS } from './numberOfSteps';
import { ValueItem } from './ValueItem';

const messages = {
  heading: {
    id: 'Dashboard.components.TopicResults.Header.heading',
    defaultMessage: 'Estimation of <bold>{value, number}</bold> steps',
  },
  estimatesTitle: {
    id: 'Dashboard.components.TopicResults.Header.estimatesTitle',
    defaultMessage: 'Number of estimates',
  },
  estimatesValue: {
    id: 'Dashboard.components.TopicResults.Header.estimatesValue',
    defaultMessage: '{value, number}',
  },
  medianTitle: { id: 'Dashboard.components.TopicResults.Header.medianTitle', defaultMessage: 'Median' },
  medianValue: {
    id: 'Dashboard.components.TopicResults.Header.medianValue',
    defaultMessage: '{value, number, ::currency/USD}',
  },
  averageTitle: { id: 'Dashboard.components.TopicResults.Header.averageTitle', defaultMessage: 'Average' },
  averageValue: {
    id: 'Dashboard.components.TopicResults.Header.averageValue',
    defaultMessage: '{value, number, ::currency/USD}*',
  },
  averageFootnote: {
    id: 'Dashboard.components.TopicResults.Header.averageFootnote',
    defaultMessage: '*Estimates above $300 have been filtered out',
  },
};

const bold = chunk(TextStyles.TitleS);

interface Props {
  repliesCount: number;
  /** In dollars; 0 as long as it is unknown. */
  median: number;
  average?: number;
}

export const Header = ({ repliesCount, median, average }: Props) => (
  <View style={styles.header}>
    <TextStyles.BodyL role="heading">
      <FormattedMessage {...messages.heading} values={{ value: NUMBER_OF_STEPS, bold }} />
    </TextStyles.BodyL>
    <View style={styles.values}>
      <ValueItem title={messages.estimatesTitle} value={messages.estimatesValue} amount={repliesCount} />
      {median !== 0 && (
        <ValueItem title={messages.medianTitle} value={messages.medianValue} amount={median} withBorder />
      )}
      {!!average && (
        <ValueItem title={messages.averageTitle} value={messages.averageValue} amount={average} withBorder />
      )}
    </View>
    <View style={styles.divider} />
    {!!average && (
      <TextStyles.Footnote style={styles.dim}>
        <FormattedMessage {...messages.averageFootnote} />
      </TextStyles.Footnote>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: { gap: rem(12) },
  values: { flexDirection: 'row', gap: rem(12) },
  divider: { height: 1, backgroundColor: Colors.white10 },
  dim: { color: Colors.white60 },
});
