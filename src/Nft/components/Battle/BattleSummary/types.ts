import type { SharedValue } from 'react-native-reanimated';
import type { BattleSide } from '../../../store/battleSummary';
import type { BattleOutcome } from '../../../store/enums';

/** A value that runs from 0 to 1. */
export type Progress = SharedValue<number>;

/** One column of the summary. */
export interface SideInfo extends BattleSide {
  /** How the battle ended for this side. */
  outcome: BattleOutcome;
  /** The winner's card, and in a draw the player's own, lies over the other. */
  isInFront: boolean;
  isOwn: boolean;
  isBot: boolean;
}
