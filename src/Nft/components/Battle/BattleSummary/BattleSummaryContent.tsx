/*
 * Lays out the result of a battle as a scrolling page of panels, with a button below that stays in
 * view. The two scores go into one hook, and the shared values it returns are handed to the panels
 * and the button, so that they follow the same reveal.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { rem } from 'src/shared/design';
import type { BattleSummary } from '../../../store/battleSummary';
import { BattleMode, BattleOutcome } from '../../../store/enums';
import { BattlePrize } from './BattlePrize';
import { BattlePrizeProgress } from './BattlePrizeProgress';
import { ClaimRewardsButton } from './ClaimRewardsButton';
import { PlayersInfo } from './PlayersInfo';
import { PlayersStats } from './PlayersStats';
import type { SideInfo } from './types';
import { useSummaryProgress } from './useSummaryProgress';

interface Props {
  mode: BattleMode;
  summary: BattleSummary;
  isBusy: boolean;
  onClaimRewardsTap: () => void;
}

/**
 * The opponent's result, told from the player's. The type asks for an entry for each outcome, so
 * that a new one cannot be forgotten.
 */
const OPPOSITE: Record<BattleOutcome, BattleOutcome> = {
  ongoing: BattleOutcome.ONGOING,
  draw: BattleOutcome.DRAW,
  victory: BattleOutcome.DEFEAT,
  defeat: BattleOutcome.VICTORY,
};

/**
 * The player comes first and the opponent second. A missing side leaves undefined in its place, so
 * the positions hold.
 */
function getSides({ battle }: BattleSummary, mode: BattleMode): (SideInfo | undefined)[] {
  const { outcome, player, opponent } = battle;
  const isDraw = outcome === BattleOutcome.DRAW;
  // In a draw the player alone stands in front, in an ongoing battle neither does. After a victory
  // the opponent gets a defeat and stays behind.
  return [
    player && {
      ...player,
      outcome,
      isInFront: isDraw || outcome === BattleOutcome.VICTORY,
      isOwn: true,
      isBot: false,
    },
    opponent && {
      ...opponent,
      outcome: OPPOSITE[outcome],
      isInFront: outcome === BattleOutcome.DEFEAT,
      isOwn: false,
      isBot: mode === BattleMode.DEMO,
    },
  ];
}

/** Who has won, by how much, and what that brings. */
export function BattleSummaryContent({ mode, summary, isBusy, onClaimRewardsTap }: Props) {
  const { battle, totalPrize, personalPrize, fee, feePercent } = summary;
  const { outcome, player, opponent } = battle;
  // A side without a score counts as 0 points here, while the stats below get undefined for it.
  const progress = useSummaryProgress(player?.score.total ?? 0, opponent?.score.total ?? 0);
  const { userFill, opponentFill, countdown, reveal, message } = progress;
  const isFree = totalPrize === 0;
  return (
    <View style={styles.page}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <BattlePrizeProgress
          mode={mode}
          battleOutcome={outcome}
          battleCoins={totalPrize}
          {...{ userFill, opponentFill, reveal, message }}
        />
        <PlayersInfo sides={getSides(summary, mode)} countdown={countdown} reveal={reveal} />
        {!isFree && <BattlePrize prize={personalPrize} fee={fee} feePercent={feePercent} reveal={reveal} />}
        <PlayersStats user={player?.score} opponent={opponent?.score} reveal={reveal} />
      </ScrollView>
      <ClaimRewardsButton
        battleOutcome={outcome}
        isFree={isFree}
        isBusy={isBusy}
        onTap={onClaimRewardsTap}
        reveal={reveal}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: rem(12), paddingVertical: rem(16) },
});
