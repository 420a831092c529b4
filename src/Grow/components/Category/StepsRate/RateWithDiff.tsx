/*
 * Shows the current step rate and, beside it, a coloured pill with its change since yesterday.
 * Both rates come from hooks; the change is relative to yesterday's rate, not a difference in
 * percentage points. The pill is left out when the change is too small to show.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { looks } from '../../shared/looks';
import { useCurrentRate, useYesterdayRate } from '../../../hooks/useStepperJar';
import { Colors, Icon, IconType, rem, TextStyles } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { BN } from 'src/utils/decimal';
import { spokenChange } from 'src/shared/ui/spokenChange';

const messages = {
  rate: {
    id: 'Grow.components.Category.StepsRate.RateWithDiff.rate',
    defaultMessage: '<Bold>{rate}</Bold> %',
  },
  diff: {
    id: 'Grow.components.Category.StepsRate.RateWithDiff.diff',
    defaultMessage: '{diff, number, ::.##}%',
  },
};

const Bold = chunk(TextStyles.TitleM);

/** In percent of yesterday's rate. */
const LEAST_CHANGE = 0.01;

/**
 * The icon type doubles as the pill's testID, so swapping an icon also changes what tests look
 * for.
 */
const UP = { icon: IconType.STATS_UP, color: Colors.tealGreen, backgroundColor: Colors.tealGreen10 };
const DOWN = { icon: IconType.STATS_DOWN, color: Colors.lightRed, backgroundColor: Colors.lightRed10 };

export function RateWithDiff() {
  const { formatMessage, formatNumber } = useIntl();
  const rate = useCurrentRate();
  const before = useYesterdayRate();
  // A rate going from 10 to 12 gives (12 - 10) / 10 * 100 = 20, and from 10 to 8 gives -20. With
  // no rate yesterday there is nothing to divide by, so the change counts as 0 and no pill is
  // drawn.
  const change = before > 0 ? new BN(rate).minus(before).div(before).times(100) : new BN(0);
  const isRising = change.gt(0);
  const { icon, color, backgroundColor } = isRising ? UP : DOWN;
  // The sign is dropped here because direction is carried by icon, colour and spokenChange. A
  // change of exactly 0 picks DOWN above, but it stays below LEAST_CHANGE and is not shown.
  const figure = formatMessage(messages.diff, { diff: change.abs().toString() });

  return (
    <View style={styles.row}>
      <TextStyles.BodyM style={[looks.dim, styles.rate]}>
        <FormattedMessage {...messages.rate} values={{ rate: formatNumber(rate), Bold }} />
      </TextStyles.BodyM>
      {change.abs().gte(LEAST_CHANGE) && (
        <View {...spokenChange(isRising, figure)} style={[styles.pill, { backgroundColor }]} testID={icon}>
          <Icon type={icon} color={color} />
          <TextStyles.CalloutM style={{ color }}>{figure}</TextStyles.CalloutM>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(10) },
  rate: { lineHeight: rem(31) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(4),
    paddingHorizontal: rem(8),
    paddingVertical: rem(3),
    borderRadius: rem(12),
  },
});
