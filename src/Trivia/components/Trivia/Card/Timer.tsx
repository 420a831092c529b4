/*
 * Shows one countdown at a time in a tinted row: to the pool's opening while that lies ahead, then
 * to its closing. Both timers come from the pool in the store, and each draw picks the label and
 * the time from the same one, so the two can't disagree.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { LinearGradient } from 'platform/gradient';
import { TextStyles, rem } from 'src/shared/design';
import { useEndTimer, useStartTimer } from '../../../hooks/usePoolTimers';

const messages = {
  startsIn: { id: 'Trivia.components.Trivia.Card.Timer.messages.startsIn', defaultMessage: 'Starts in' },
  endsIn: { id: 'Trivia.components.Trivia.Card.Timer.messages.endsIn', defaultMessage: 'Ends in' },
  timeWithDays: {
    id: 'Trivia.components.Trivia.Card.Timer.messages.timeWithDays',
    defaultMessage: '{days}d : {hours}h : {minutes}m : {seconds}s',
  },
  time: {
    id: 'Trivia.components.Trivia.Card.Timer.messages.time',
    defaultMessage: '{hours}h : {minutes}m : {seconds}s',
  },
};

/** Counts down until the pool opens, and then until it closes. */
export function Timer() {
  // Both hooks run on each draw, as hooks may not be called conditionally; the choice comes after.
  const [start, end] = [useStartTimer(), useEndTimer()];
  // With 90 seconds to the start the label is "Starts in"; at 0 it turns to "Ends in" and the
  // closing time takes over. Neither timer goes below zero, so after the close the row stays at
  // zeros.
  const isAhead = start.totalSeconds > 0;
  const left = isAhead ? start : end;
  return (
    <LinearGradient colors={['rgba(241, 201, 255, 0.15)', 'rgba(225, 138, 255, 0.2)']} style={styles.row}>
      <TextStyles.BodyS numberOfLines={1} style={styles.label}>
        <FormattedMessage {...(isAhead ? messages.startsIn : messages.endsIn)} />
      </TextStyles.BodyS>
      <View style={styles.time}>
        <FittedLine as={TextStyles.BodyS} style={TextStyles.MonoBoldFont}>
          <FormattedMessage {...(left.days > 0 ? messages.timeWithDays : messages.time)} values={left} />
        </FittedLine>
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(8),
    marginHorizontal: rem(12),
    paddingVertical: rem(8),
    paddingHorizontal: rem(12),
    borderRadius: rem(12),
  },
  label: { flexShrink: 0 },
  time: { flex: 1, alignItems: 'flex-end' },
});
