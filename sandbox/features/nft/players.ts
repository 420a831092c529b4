/*
 * Keeps one player record per account in each world and moves it along the onboarding steps.
 * setPlayer creates or changes a record, while playerOf runs the plans that are due and then
 * returns the stored object itself. Callers, finishStep and charge among them, change that object
 * in place, with no saving afterwards. Since setPlayer puts a new object in the map, a reference
 * taken before it no longer reaches the stored player.
 */
import type { OnboardingStep } from '../../../src/Nft/store/enums';
import type { Player } from '../../../src/Nft/store/records';
import { Refusal } from '../../server/endpoint';
import { accountRecords } from '../../wallet/accountRecords';
import { forUser } from '../../wallet/endpoints';
import { worldState, type World } from '../../world/World';
import { catchUp } from './schedule';

/** By account id. Whoever has never played has none. */
const players = worldState(() => new Map<string, Player>());

export function setPlayer(world: World, accountId: string, changes: Partial<Player>): void {
  const user = accountRecords(world).get(accountId);
  if (!user) throw new Refusal(404, 'user_not_found');
  // Later spreads win: defaults, then the stored record, then the changes. With empty changes an
  // existing player thus keeps coins and progress, and a new one starts from the defaults.
  players(world).set(accountId, {
    id: `player-${user.username}`,
    username: user.username,
    first_name: user.first_name ?? '',
    avatar_url: null,
    steps: 0,
    battle_coins: 0,
    free_recharge_available: true,
    deposit_limit: null,
    onboarding_step: 'legs_acquisition',
    onboarding_challenges_played: 0,
    onboarding_challenges_submitted: 0,
    ...players(world).get(accountId),
    ...changes,
  });
}

export function playerOf(world: World, accountId: string): Player {
  // Plans that are due may change players, so they run before the record is read. When a plan
  // itself gets here, catchUp returns at once.
  catchUp(world);
  const player = players(world).get(accountId);
  if (!player) throw new Refusal(404, 'player_not_found');
  return player;
}

const ONBOARDING: OnboardingStep[] = [
  'legs_acquisition',
  'demo_battles',
  'battle_coins_acquisition',
  'arena_training',
  'limited_game_modes',
  'limited_exchanges',
  'completed',
];

/** In battle coins. */
const GIFT = 1000;

/** Moves newcomers on who have done what this step asks for. Whoever is at another step stays there. */
export function finishStep(player: Player, step: OnboardingStep): void {
  // After 'completed' there is no next entry, so the fallback keeps the player there.
  if (player.onboarding_step === step)
    player.onboarding_step = ONBOARDING[ONBOARDING.indexOf(step) + 1] ?? step;
}

/** Takes battle coins, or refuses. */
export function charge(player: Player, price: number): void {
  // A price equal to the balance is accepted and leaves 0. The refusal comes before anything is
  // taken.
  if (player.battle_coins < price) throw new Refusal(422, 'not_enough_battle_coins');
  player.battle_coins -= price;
}

export const playerEndpoints = [
  forUser('GET player', ({ world, user }) => playerOf(world, user.account_id)),

  forUser('POST player', ({ world, user }) => {
    setPlayer(world, user.account_id, {});
    return playerOf(world, user.account_id);
  }),

  forUser('GET onboarding/battle_coins_gift', () => ({ amount: GIFT })),

  // Given once, however often it is claimed.
  forUser('POST onboarding/battle_coins_gift', ({ world, user }) => {
    const player = playerOf(world, user.account_id);
    const step: OnboardingStep = 'battle_coins_acquisition';
    // Steps compare by their place in the list: 'legs_acquisition' (0) and 'demo_battles' (1) come
    // before 2 and are refused.
    if (ONBOARDING.indexOf(player.onboarding_step) < ONBOARDING.indexOf(step)) {
      throw new Refusal(422, 'gift_not_available');
    }
    // This must precede finishStep, which moves the step on. A second claim then finds
    // 'arena_training' and returns the player without adding coins.
    if (player.onboarding_step === step) player.battle_coins += GIFT;
    finishStep(player, step);
    return player;
  }),
];
