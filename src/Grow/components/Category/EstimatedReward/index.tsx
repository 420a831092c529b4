/*
 * Shows one strip with a title and the interest earned by the jars of the step category, taken
 * together. The jars come from the category's hook and go straight into useEarnedInterest, so the
 * strip needs no props.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { HeaderStrip } from '../../shared/HeaderStrip';
import { looks } from '../../shared/looks';
import { useEarnedInterest } from '../../../hooks/useJar';
import { useTotalJarsPerCategory } from '../../../hooks/usePerCategory';
import { JarProductCategory } from '../../../model/records';
import { TextStyles } from 'src/shared/design';

/**
 * Up to six decimals, since the interest of a small jar would vanish with two: 0.0001234 is shown
 * as 0.000123, and trailing zeros are dropped.
 */
const messages = {
  title: { id: 'Grow.components.Category.EstimatedReward.index.title', defaultMessage: 'Est. REWARDS' },
  amount: {
    id: 'Grow.components.Category.EstimatedReward.index.amount',
    defaultMessage: '{roziv} {amount, number, ::.######}',
  },
};

/** All that the step jars have earned. */
export function EstimatedReward() {
  const amount = useEarnedInterest(useTotalJarsPerCategory(JarProductCategory.STEPPER));
  return (
    <HeaderStrip>
      <TextStyles.CalloutL style={[looks.dim, looks.shrink]}>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
      <FittedLine as={TextStyles.TitleS} style={styles.amount} testID="estimatedReward">
        <FormattedMessage {...messages.amount} values={{ amount }} />
      </FittedLine>
    </HeaderStrip>
  );
}

// The title rather takes a second line.
const styles = StyleSheet.create({ amount: { flexShrink: 0 } });
