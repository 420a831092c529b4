/*
 * Shows a pill with the time left until the next quote and calls the update callback each time
 * that runs out. One interval timer drives both, measuring against a deadline on the clock, while
 * the state holds just the seconds to display.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { splitDuration } from 'src/utils/splitDuration';

const messages = {
  body: { id: 'Portfolio.components.Trade.QuoteUpdates.body', defaultMessage: 'Quote updates in' },
};

interface Props {
  onUpdate: () => unknown;
  /** In seconds. */
  interval: number;
}

/** Counts down to the next quote, and asks for it. */
export function QuoteUpdates({ onUpdate, interval }: Props) {
  const [left, setLeft] = useState(interval);
  // The timer reaches the newest callback through this, so a parent that passes a new function on
  // each render does not restart the countdown.
  const update = useEffectEvent(onUpdate);
  useEffect(() => {
    // A deadline instead of a count of ticks: late ticks do not add up, and a long pause leads to
    // one update, not many.
    let next = Date.now() + interval * 1000;
    const timer = setInterval(() => {
      if (Date.now() >= next) {
        next = Date.now() + interval * 1000;
        update();
      }
      // Rounded up: with 8.95 seconds left it shows 9. Right after an update it shows the full
      // interval again.
      setLeft(Math.ceil((next - Date.now()) / 1000));
    }, 1000);
    return () => clearInterval(timer);
  }, [interval]);

  const { minutes, seconds } = splitDuration(left);
  return (
    <View style={styles.pill}>
      <TextStyles.Footnote style={styles.text}>
        <FormattedMessage {...messages.body} />
      </TextStyles.Footnote>
      <View style={styles.badge}>
        <TextStyles.Footnote style={styles.time}>{`${minutes}:${seconds}`}</TextStyles.Footnote>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: rem(8),
    marginTop: rem(8),
    paddingVertical: rem(5),
    paddingStart: rem(12),
    paddingEnd: rem(5),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  text: { color: Colors.white80 },
  badge: {
    borderWidth: 1,
    borderRadius: rem(12),
    borderColor: Colors.red80,
    paddingHorizontal: rem(8),
    paddingVertical: rem(2),
    backgroundColor: 'rgba(120, 10, 30, 0.6)',
    boxShadow: '0 0 10px rgba(255, 38, 38, 0.35)',
  },
  time: { ...TextStyles.MonoBoldFont, direction: 'ltr' },
});
