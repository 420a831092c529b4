/*
 * Draws one row of results: the title, a bar, and the share as a figure. The shares come from the
 * parent, but the user's own answer is read from the store by the id of the poll, so a row changes
 * its paint and gains its caption as soon as a vote is known there.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Painted, type Paint } from 'src/shared/ui/Painted';
import { isSameId, type Id } from 'src/utils/ids';
import { usePollById } from '../../hooks/polls/usePollById';
import type { PollOption } from '../../store/polls/records';

/**
 * The percent sign is plain text, so the value runs from 0 to 100 and is rounded to a whole
 * number: 42.6 reads "43%".
 */
const messages = {
  percent: {
    id: 'Dashboard.components.Vote3.LiveResultsItem.percent',
    defaultMessage: '{percent, number, ::.}%',
  },
  yourVote: { id: 'Dashboard.components.Vote3.LiveResultsItem.yourVote', defaultMessage: 'Your vote' },
};

const OWN: Paint = ['rgba(109, 177, 128, 0)', 'rgba(109, 177, 128, 0.50)'];
const OTHER: Paint = ['rgba(255, 255, 255, 0)', Colors.white30];

interface Props {
  pollId: Id;
  option: PollOption;
  percent: number;
  /** The share of the leading option, whose bar fills the row. */
  maxPercent: number;
}

export function LiveResultsItem({ pollId, option, percent, maxPercent }: Props) {
  const { answer } = usePollById(pollId);
  const isOwn = answer !== undefined && isSameId(answer.option_id, option.id);
  // A share of 30 beside a leader of 60 gives 0.5, a bar half as wide as the track. A share of 0
  // counts as 1, and `minWidth` then keeps the bar visible. The same floor under the leader
  // prevents 0 / 0, which would make the width `NaN%`.
  const length = Math.max(1, percent) / Math.max(1, maxPercent);
  return (
    <View style={styles.item} testID={`pollResult-${option.value}`}>
      <TextStyles.BodyM>{option.title}</TextStyles.BodyM>
      <View style={styles.row}>
        <View style={styles.track}>
          <Painted paint={isOwn ? OWN : OTHER} style={[styles.bar, { width: `${100 * length}%` }]} />
        </View>
        <View style={styles.figures}>
          <TextStyles.CalloutL>
            <FormattedMessage {...messages.percent} values={{ percent }} />
          </TextStyles.CalloutL>
          {isOwn && (
            <TextStyles.Footnote style={styles.own}>
              <FormattedMessage {...messages.yourVote} />
            </TextStyles.Footnote>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: rem(6) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  track: { flex: 1 },
  bar: { minWidth: rem(48), height: rem(40), borderRadius: rem(8) },
  figures: { width: rem(76), minHeight: rem(40), justifyContent: 'center' },
  own: { color: Colors.white60 },
});
