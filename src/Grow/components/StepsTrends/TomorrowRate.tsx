import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { useTomorrowRate } from '../../hooks/useStepperJar';
import { getVerifiedStepsForToday } from '../../store/stepSelectors';
import { Colors, Icon, IconType, rem, TextStyles } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { ExchangeInfoItemBackground } from 'src/shared/ui/ExchangeInfoItemBackground';
import { looks } from '../shared/looks';

const messages = {
  steps: { id: 'Grow.components.StepsTrends.TomorrowRate.steps', defaultMessage: 'Verified steps' },
  stepsValue: {
    id: 'Grow.components.StepsTrends.TomorrowRate.stepsValue',
    defaultMessage: '{steps} {value, number, ::.}',
  },
  reward: { id: 'Grow.components.StepsTrends.TomorrowRate.reward', defaultMessage: 'Est. Reward Rate' },
  rateValue: {
    id: 'Grow.components.StepsTrends.TomorrowRate.rateValue',
    defaultMessage: '{value, number, ::.##}%',
  },
};

interface CellProps {
  side?: 'buy';
  title: MessageDescriptor;
  format: MessageDescriptor;
  value: number;
}

const Cell = ({ side, title, format, value }: CellProps) => (
  <View style={styles.cell}>
    <ExchangeInfoItemBackground side={side} />
    <TextStyles.Footnote style={looks.centredDim}>
      <FormattedMessage {...title} />
    </TextStyles.Footnote>
    <TextStyles.CalloutL style={looks.centredDim}>
      <FormattedMessage {...format} values={{ value }} />
    </TextStyles.CalloutL>
  </View>
);

/** Today's steps, and the rate that they make for tomorrow. */
export const TomorrowRate = () => (
  <View style={styles.row}>
    <Cell
      title={messages.steps}
      format={messages.stepsValue}
      value={useAppSelector(getVerifiedStepsForToday)}
    />
    <Cell side="buy" title={messages.reward} format={messages.rateValue} value={useTomorrowRate()} />
    <View style={[styles.arrow, mirrored]}>
      <Icon type={IconType.ARROW_RIGHT} color={Colors.white80} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(10) },
  cell: {
    flex: 1,
    justifyContent: 'center',
    gap: rem(4),
    paddingHorizontal: rem(16),
    paddingVertical: rem(12),
  },
  arrow: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
