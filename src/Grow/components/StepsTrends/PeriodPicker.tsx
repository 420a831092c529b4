import { Fragment } from 'react';
import { FormattedMessage } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { Period } from './Period';

const messages = {
  week: { id: 'Grow.components.StepsTrends.PeriodPicker.week', defaultMessage: 'Weekly' },
  month: { id: 'Grow.components.StepsTrends.PeriodPicker.month', defaultMessage: 'Monthly' },
  year: { id: 'Grow.components.StepsTrends.PeriodPicker.year', defaultMessage: 'Yearly' },
};

const PERIODS = [Period.WEEK, Period.MONTH, Period.YEAR];

export const PeriodPicker = ({
  period,
  onChange,
}: {
  period: Period;
  onChange: (period: Period) => void;
}) => (
  <View role="tablist" style={styles.row}>
    {PERIODS.map((segment, index) => (
      <Fragment key={segment}>
        {index > 0 && (
          <View
            style={[styles.divider, segment !== period && PERIODS[index - 1] !== period && styles.drawn]}
          />
        )}
        <Pressable
          role="tab"
          aria-selected={segment === period}
          onPress={() => onChange(segment)}
          style={styles.reach}
        >
          <View style={[styles.segment, segment === period && styles.selected]}>
            <TextStyles.CalloutM numberOfLines={1}>
              <FormattedMessage {...messages[segment]} />
            </TextStyles.CalloutM>
          </View>
        </Pressable>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: rem(4), borderRadius: rem(12), backgroundColor: Colors.white10 },
  reach: { flex: 1, marginVertical: rem(-6), paddingVertical: rem(6) },
  segment: { alignItems: 'center', padding: rem(8), borderRadius: rem(10) },
  selected: { backgroundColor: Colors.white30 },
  divider: { width: rem(1), marginVertical: rem(8) },
  drawn: { backgroundColor: Colors.white10 },
});
