import { Fragment, memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { PlainPressable } from 'platform/plainPressable';
import { PlainView } from 'platform/plainView';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { Period } from './Period';

const messages = {
  week: { id: 'Grow.components.StepsTrends.PeriodPicker.week', defaultMessage: 'Weekly' },
  month: { id: 'Grow.components.StepsTrends.PeriodPicker.month', defaultMessage: 'Monthly' },
  year: { id: 'Grow.components.StepsTrends.PeriodPicker.year', defaultMessage: 'Yearly' },
};

const PERIODS = [Period.WEEK, Period.MONTH, Period.YEAR];

interface Props {
  period: Period;
  onChange: (period: Period) => void;
}

export const PeriodPicker = ({ period, onChange }: Props) => (
  <View role="tablist" style={styles.row}>
    {PERIODS.map((segment, index) => (
      <Fragment key={segment}>
        {index > 0 && (
          <PlainView
            style={[styles.divider, segment !== period && PERIODS[index - 1] !== period && styles.drawn]}
          />
        )}
        <Segment period={segment} isSelected={segment === period} onChange={onChange} />
      </Fragment>
    ))}
  </View>
);

interface SegmentProps extends Props {
  isSelected: boolean;
}

const Segment = memo(function Segment({ period, isSelected, onChange }: SegmentProps) {
  return (
    <PlainPressable
      role="tab"
      aria-selected={isSelected}
      onPress={() => onChange(period)}
      style={styles.reach}
    >
      <PlainView style={[styles.segment, isSelected && styles.selected]}>
        <Label period={period} />
      </PlainView>
    </PlainPressable>
  );
});

const Label = memo(function Label({ period }: { period: Period }) {
  return (
    <TextStyles.CalloutM numberOfLines={1}>
      <FormattedMessage {...messages[period]} />
    </TextStyles.CalloutM>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: rem(4), borderRadius: rem(12), backgroundColor: Colors.white10 },
  reach: { flex: 1, marginVertical: rem(-6), paddingVertical: rem(6) },
  segment: { alignItems: 'center', padding: rem(8), borderRadius: rem(10) },
  selected: { backgroundColor: Colors.white30 },
  divider: { width: rem(1), marginVertical: rem(8) },
  drawn: { backgroundColor: Colors.white10 },
});
