import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { looks } from '../../shared/looks';
import { jarLockupDuration } from '../../../model/maths';
import type { Jar } from '../../../model/records';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { wallClockDays } from 'src/utils/wallClockDays';
import { Bold } from '../../shared/textChunks';

const messages = {
  started: {
    id: 'Grow.components.Product.Jar.Footer.started',
    defaultMessage: 'Started <Bold>{date, date, medium}</Bold>',
  },
  ended: {
    id: 'Grow.components.Product.Jar.Footer.ended',
    defaultMessage: 'Ended <Bold>{date, date, medium}</Bold>',
  },
  ending: {
    id: 'Grow.components.Product.Jar.Footer.ending',
    defaultMessage: 'Ending in <Bold>{days, number, ::.}</Bold> {days, plural, one {day} other {days}}',
  },
  endingToday: {
    id: 'Grow.components.Product.Jar.Footer.endingToday',
    defaultMessage: 'Ending <Bold>today</Bold>',
  },
  empty: { id: 'Grow.components.Product.Jar.Footer.empty', defaultMessage: 'Jar is empty' },
  completed: { id: 'Grow.components.Product.Jar.Footer.completed', defaultMessage: 'Jar completed' },
};

function getEnding(end: number) {
  const now = Date.now();
  const days = wallClockDays(now, end);
  if (end <= now) return { ...messages.ended, values: { date: end, Bold } };
  return { ...(days > 1 ? messages.ending : messages.endingToday), values: { days: Math.round(days), Bold } };
}

export function Footer({ jar, progress }: { jar: Jar; progress: number }) {
  const start = Number(jar.created_at_ms);
  const isClosed = jar.state === 'closed';
  const isCompleted = !isClosed && progress >= 1;
  const status = isClosed ? messages.empty : isCompleted ? messages.completed : messages.started;
  return (
    <View style={[looks.row, styles.bar]}>
      <TextStyles.Footnote style={[looks.shrink, isCompleted ? TextStyles.BoldFont : looks.dim]}>
        <FormattedMessage {...status} values={{ date: start, Bold }} />
      </TextStyles.Footnote>
      <TextStyles.Footnote style={[looks.shrink, looks.dim]}>
        <FormattedMessage {...getEnding(start + jarLockupDuration(jar))} />
      </TextStyles.Footnote>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: rem(16), paddingVertical: rem(10), backgroundColor: Colors.darkPurple30 },
});
