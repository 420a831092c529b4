import { nowInSeconds } from 'src/utils/nowInSeconds';
import { ArenaBattleStatus } from './enums';
import type { ArenaTrainingBattle } from './records';

/** What a battle that has just come needs until its run is over, in seconds. */
const RUN_TIME = 60;

/**
 * When the battle that has just come ends, in Unix seconds. None if it goes on, but leaves no time for a run by the phone's
 * clock: that is ahead then, and would end the run as expired, and the stake would be lost. The server judges the time.
 */
export const getDeadline = ({
  status,
  autocomplete_at,
}: Pick<ArenaTrainingBattle, 'status' | 'autocomplete_at'>): number | undefined =>
  status === ArenaBattleStatus.ONGOING && autocomplete_at < nowInSeconds() + RUN_TIME
    ? undefined
    : autocomplete_at;
