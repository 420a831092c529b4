/*
 * Draws a table that compares two scores: the totals first, then a line for each kind of tap with
 * its points and its number of taps. The lines come from one list whose count functions pick the
 * figures out of a score, so both sides go through the same code. The whole table fades in near
 * the end of the reveal. A side without a score leaves its cells empty, while titles and colours
 * stay.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Colors, rem, TextStyles } from 'src/shared/design';
import type { RacerScore } from '../../../store/records';
import type { Progress } from './types';
import { useFadeIn } from './useFadeIn';

const messages = {
  battleStatsTitle: {
    id: 'Nft.components.Battle.BattleSummary.PlayersStats.battleStatsTitle',
    defaultMessage: 'Battle Stats',
  },
  totalScoreTitle: {
    id: 'Nft.components.Battle.BattleSummary.PlayersStats.totalScoreTitle',
    defaultMessage: 'Total Score',
  },
  perfectTapsTitle: {
    id: 'Nft.components.Battle.BattleSummary.PlayersStats.perfectTapsTitle',
    defaultMessage: 'Perfect',
  },
  goodTapsTitle: {
    id: 'Nft.components.Battle.BattleSummary.PlayersStats.goodTapsTitle',
    defaultMessage: 'Good',
  },
  missTapsTitle: {
    id: 'Nft.components.Battle.BattleSummary.PlayersStats.missTapsTitle',
    defaultMessage: 'Miss',
  },
  score: {
    id: 'Nft.components.Battle.BattleSummary.PlayersStats.score',
    defaultMessage: '{score, number, ::.##}',
  },
  taps: { id: 'Nft.components.Battle.BattleSummary.PlayersStats.taps', defaultMessage: '({taps, number})' },
};

/**
 * Both figures are plain numbers, so the types won't catch a swap. The points come first and show
 * up to two decimals; the taps come second and stand in brackets.
 */
type Count = (score: RacerScore) => [score: number, taps: number];

/**
 * The order here is the order on the screen. A miss brings no points, so its line gives a fixed 0:
 * three missed taps read 0 (3).
 */
const rows: { title: MessageDescriptor; color: string; count: Count }[] = [
  {
    title: messages.perfectTapsTitle,
    color: '#4dded5',
    count: ({ perfect, perfect_taps }) => [perfect, perfect_taps],
  },
  { title: messages.goodTapsTitle, color: Colors.yellow, count: ({ good, good_taps }) => [good, good_taps] },
  { title: messages.missTapsTitle, color: Colors.red, count: ({ missed_taps }) => [0, missed_taps] },
];

/**
 * The user fills the left cells and the opponent the right ones. Either may be missing; count is
 * then not called, and the cell gets undefined for its figures.
 */
interface Props {
  user?: RacerScore;
  opponent?: RacerScore;
  reveal: Progress;
}

/** What both sides made their points of. */
export const PlayersStats = ({ user, opponent, reveal }: Props) => (
  <Animated.View style={[styles.table, useFadeIn(reveal)]}>
    <TextStyles.CalloutM role="heading" style={styles.header}>
      <FormattedMessage {...messages.battleStatsTitle} />
    </TextStyles.CalloutM>
    <View style={styles.row}>
      <Total score={user} />
      <TextStyles.CalloutM style={styles.title}>
        <FormattedMessage {...messages.totalScoreTitle} />
      </TextStyles.CalloutM>
      <Total score={opponent} isRight />
    </View>
    <View style={styles.details}>
      {rows.map(({ title, color, count }, index) => (
        <View key={index} style={[styles.row, index > 0 && styles.line]}>
          <Taps figures={user && count(user)} color={color} />
          <TextStyles.BodyM style={[styles.title, { color }]}>
            <FormattedMessage {...title} />
          </TextStyles.BodyM>
          <Taps figures={opponent && count(opponent)} color={color} isRight />
        </View>
      ))}
    </View>
  </Animated.View>
);

/**
 * Left is the default. The right-hand cells set isRight, which only turns their order round.
 */
interface SideProps {
  isRight?: boolean;
}

/**
 * The outer View is there even without a score. Its flex holds the width, so the title between the
 * two cells stays in the middle.
 */
const Total = ({ score, isRight }: SideProps & { score?: RacerScore }) => (
  <View style={[styles.side, styles.taps, isRight && styles.mirrored]}>
    <TextStyles.TitleS>
      {score && <FormattedMessage {...messages.score} values={{ score: score.total }} />}
    </TextStyles.TitleS>
  </View>
);

/** The points stand at the outer edge. */
const Taps = ({
  figures,
  color,
  isRight,
}: SideProps & { figures?: [score: number, taps: number]; color: string }) => (
  <View style={[styles.side, styles.taps, isRight && styles.mirrored]}>
    {figures && (
      <>
        <TextStyles.CalloutM style={{ color }}>
          <FormattedMessage {...messages.score} values={{ score: figures[0] }} />
        </TextStyles.CalloutM>
        <TextStyles.Footnote style={[styles.count, { color }]}>
          <FormattedMessage {...messages.taps} values={{ taps: figures[1] }} />
        </TextStyles.Footnote>
      </>
    )}
  </View>
);

/**
 * A cell is a row that starts at the left edge, and mirrored makes it start at the right one. With
 * 12.5 points from 5 taps, the left cell reads 12.5 (5) and the right one (5) 12.5. That rests on
 * the fixed direction of the table, since a row would otherwise turn round in a right-to-left
 * language.
 */
const styles = StyleSheet.create({
  // The player is on the left in every language.
  table: {
    marginHorizontal: rem(16),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
    overflow: 'hidden',
    direction: 'ltr',
  },
  header: { paddingVertical: rem(8), backgroundColor: Colors.white5, textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    paddingVertical: rem(10),
    paddingHorizontal: rem(16),
  },
  side: { flex: 1 },
  title: { flexShrink: 1, textAlign: 'center' },
  details: {
    marginHorizontal: rem(8),
    marginBottom: rem(8),
    borderRadius: rem(8),
    backgroundColor: Colors.white5,
  },
  line: { borderTopWidth: 1, borderTopColor: Colors.white5 },
  taps: { flexDirection: 'row', alignItems: 'center', gap: rem(4) },
  mirrored: { flexDirection: 'row-reverse' },
  count: { opacity: 0.6 },
});
