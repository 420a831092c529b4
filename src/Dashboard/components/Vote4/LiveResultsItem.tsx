/*
 * Draws one column of results: a bar with its figure on top, and under it a card with the number
 * of votes and the title. The share comes from the parent and passes through `getBarHeight` and
 * `rem` into a shared value, which springs to the new height outside of React's renders. The
 * user's answer is read from the store by the id of the poll; it gives the chosen column another
 * paint and a mark above the figure.
 */
import { useEffect } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { isSameId, type Id } from 'src/utils/ids';
import { usePollById } from '../../hooks/polls/usePollById';
import type { PollOption } from '../../store/polls/records';
import { getBarHeight } from '../../store/polls/shares';
import { ToggleType, getConfigConfigForType } from '../Vote/looks';
import { ToggleMark } from '../Vote/ToggleMark';

/**
 * The share is rounded to a whole number, 33.4 to "33%". Votes are shortened: in English 1200
 * reads "1.2K votes".
 */
const messages = {
  percent: {
    id: 'Dashboard.components.Vote4.LiveResultsItem.percent',
    defaultMessage: '{percent, number, ::.}%',
  },
  votes: {
    id: 'Dashboard.components.Vote4.LiveResultsItem.votes',
    defaultMessage: '{votes, number, ::compact-short} votes',
  },
  yourVote: { id: 'Dashboard.components.Vote4.LiveResultsItem.yourVote', defaultMessage: 'Your vote' },
};

const OWN = ['rgba(0, 255, 176, 1)', 'rgba(23, 19, 40, 0.1)'] as const;
const OTHER = [Colors.white30, 'rgba(255, 255, 255, 0)'] as const;

interface Props {
  pollId: Id;
  option: PollOption;
  percent: number;
}

export function LiveResultsItem({ pollId, option, percent }: Props) {
  const { formatMessage } = useIntl();
  const { answer } = usePollById(pollId);
  // `answer` may also be one that is known only on this phone, so the mark needn't wait for the
  // server to confirm the vote. Without an answer no column is the user's own.
  const isOwn = answer !== undefined && isSameId(answer.option_id, option.id);
  // Starts at 0, so the bar grows from the ground when it mounts.
  const height = useSharedValue(0);
  // Runs again only when the share changes; the spring then goes on from the height that the bar
  // has at that moment, not from 0.
  useEffect(() => height.set(withSpring(rem(getBarHeight(percent)))), [height, percent]);
  // A spring swings past its target, and on the way to a height near 0 it can drop below it. A
  // height can't be negative, so -3 is drawn as 0.
  const growing = useAnimatedStyle(() => ({ height: Math.max(0, height.get()) }));

  return (
    <View style={styles.column} testID={`pollResult-${option.value}`}>
      <View style={styles.chart}>
        {isOwn && (
          <ToggleMark
            look={getConfigConfigForType(ToggleType.RESULTS)}
            title={formatMessage(messages.yourVote)}
            selected
          />
        )}
        <TextStyles.TitleS>
          <FormattedMessage {...messages.percent} values={{ percent }} />
        </TextStyles.TitleS>
        <Animated.View style={[styles.bar, growing]}>
          <LinearGradient colors={isOwn ? OWN : OTHER} style={styles.paint} />
        </Animated.View>
      </View>
      <View style={styles.card}>
        <TextStyles.Footnote style={styles.votes}>
          <FormattedMessage {...messages.votes} values={{ votes: option.answers_count }} />
        </TextStyles.Footnote>
        <TextStyles.BodyS numberOfLines={3} style={styles.title}>
          {option.title}
        </TextStyles.BodyS>
      </View>
    </View>
  );
}

/**
 * `chart` has a fixed height and stacks its content at the bottom, so the bars of neighbouring
 * columns stand on one line and their cards start level. Bar, figure and mark must fit into that
 * height together.
 */
const styles = StyleSheet.create({
  column: { flex: 1, gap: rem(8) },
  chart: { height: rem(214), alignItems: 'center', justifyContent: 'flex-end', gap: rem(6) },
  bar: { alignSelf: 'stretch', borderRadius: rem(8), overflow: 'hidden' },
  paint: { flex: 1 },
  card: {
    flexGrow: 1,
    alignItems: 'center',
    gap: rem(4),
    minHeight: rem(88),
    padding: rem(8),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
  },
  votes: { color: Colors.white60 },
  title: { textAlign: 'center' },
});
