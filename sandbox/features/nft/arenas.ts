/*
 * Counts each player's battles and victories by arena, and derives from them which arenas the
 * player may enter. Access isn't stored: arenasOf works it out on each call, so a count raised by
 * countFeat takes effect at once. The arenas form a chain, in which each one after the first asks
 * for feats in the one before it.
 */
import type { Arena } from '../../../src/Nft/store/records';
import { accountState, type World } from '../../world/World';
import { playerOf } from './players';

export const FIRST_ARENA = 'arena-rookie';

/** An arena's way in: so many battles or victories in another one. */
type Way = [protocol: 'battle_proved' | 'victory_proved', arenaId: string, threshold: number];

/**
 * The order counts, since a plan's index gives its position, starting at 1. A plan without a way
 * is open to everyone.
 */
const plans: [id: string, label: string, stake: number, way?: Way][] = [
  [FIRST_ARENA, 'Rookie', 0],
  ['arena-novice', 'Novice', 50, ['battle_proved', FIRST_ARENA, 2]],
  ['arena-challenger', 'Challenger', 250, ['battle_proved', 'arena-novice', 3]],
  ['arena-elite', 'Elite', 500, ['victory_proved', 'arena-challenger', 3]],
  ['arena-apex', 'Apex', 1000, ['victory_proved', 'arena-elite', 5]],
  ['arena-master', 'Master', 2500, ['victory_proved', 'arena-apex', 5]],
  ['arena-legend', 'Legend', 5000, ['victory_proved', 'arena-master', 10]],
];

/** What a player has done, by arena. */
interface Feats {
  played: Record<string, number>;
  won: Record<string, number>;
  /** When each battle was won, for the leagues. */
  victories: number[];
}

export const featsOf = accountState((): Feats => ({ played: {}, won: {}, victories: [] }));

/**
 * A victory counts as a battle played, too, so it raises both records.
 */
export function countFeat(world: World, accountId: string, arenaId: string, isVictory: boolean): void {
  const { played, won, victories } = featsOf(world, accountId);
  played[arenaId] = (played[arenaId] ?? 0) + 1;
  if (!isVictory) return;
  won[arenaId] = (won[arenaId] ?? 0) + 1;
  victories.push(world.clock.now());
}

/** Players whose training is over have had the first two arenas open ever since. */
const isPastTraining = (world: World, accountId: string) =>
  ['limited_game_modes', 'limited_exchanges', 'completed'].includes(
    playerOf(world, accountId).onboarding_step,
  );

/** The arenas as that player may enter them. */
export function arenasOf(world: World, accountId: string): Arena[] {
  const { played, won } = featsOf(world, accountId);
  return plans.map(([id, label, stake, way], index) => {
    const common = { id, label, stake, position: index + 1 };
    if (!way) {
      const access = {
        protocol: 'fixed',
        granted: true,
        arena_id: '',
        threshold: 0,
        played: 0,
        progress: 0,
      } as const;
      return { ...common, access };
    }
    const [protocol, arena_id, threshold] = way;
    const counted = (protocol === 'battle_proved' ? played : won)[arena_id] ?? 0;
    // Two battles in arena-novice leave arena-challenger shut, the third opens it. Past training,
    // arena-novice is open even at 0 of 2, but the later arenas still need their counts.
    const granted = counted >= threshold || (arena_id === FIRST_ARENA && isPastTraining(world, accountId));
    // Both counts are sent whatever the protocol, so `progress` holds victories even where battles
    // open the arena.
    const access = {
      protocol,
      granted,
      arena_id,
      threshold,
      played: played[arena_id] ?? 0,
      progress: won[arena_id] ?? 0,
    };
    return { ...common, access };
  });
}
