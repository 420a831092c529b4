import { nowInSeconds } from 'src/utils/nowInSeconds';
import { ArenaBattleStatus } from './enums';
import type { ArenaTrainingBattle } from './records';

/**
 * When the battle that has just come ends, in Unix seconds. None if it should be over by the phone's clock, but goes on:
 * that clock would end the run at its first tile, and the stake would be lost. The server judges the time.
 */
export const getDeadline = ({
  status,
  autocomplete_at,
}: Pick<ArenaTrainingBattle, 'status' | 'autocomplete_at'>): number | undefined =>
  status === ArenaBattleStatus.ONGOING && autocomplete_at <= nowInSeconds() ? undefined : autocomplete_at;
