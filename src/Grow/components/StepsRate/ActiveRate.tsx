import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useCurrentRate } from '../../hooks/useStepperJar';
import { SCORE_PER_PERCENT } from '../../model/maths';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { JarIconBig } from 'src/shared/ui/jarIcons';
import { looks } from '../shared/looks';
import { Bold } from '../shared/textChunks';

const messages = {
  title: { id: 'Grow.components.StepsRate.ActiveRate.title', defaultMessage: 'Today’s Reward Rate' },
  value: { id: 'Grow.components.StepsRate.ActiveRate.value', defaultMessage: '{rate} %' },
  footnote: {
    id: 'Grow.components.StepsRate.ActiveRate.footnote',
    defaultMessage:
      'The rate is based on <Bold>{score, number} verified steps</Bold> you walked yesterday. Continue walking to keep it the same or more tomorrow. The rate updates daily.',
  },
};

export function ActiveRate() {
  const { formatNumber } = useIntl();
  const rate = useCurrentRate();
  return (
    <View style={styles.column}>
      <TextStyles.CalloutS style={looks.dim}>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutS>
      <View style={styles.rate}>
        <JarIconBig />
        <TextStyles.SecondaryHeadline style={TextStyles.BlackFont}>
          <FormattedMessage {...messages.value} values={{ rate: formatNumber(rate) }} />
        </TextStyles.SecondaryHeadline>
      </View>
      <TextStyles.Footnote style={styles.footnote}>
        <FormattedMessage {...messages.footnote} values={{ score: rate * SCORE_PER_PERCENT, Bold }} />
      </TextStyles.Footnote>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: rem(4) },
  rate: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  footnote: { textAlign: 'center', color: Colors.white60 },
});
