/*
 * Runs a newcomer's demo battle against a bot and moves players past the onboarding steps that
 * training and played battles complete. The first endpoint builds both racers, submits the bot's
 * score at once and keeps the race under the account; the second takes the player's score, which
 * ends the race. A win then finishes the 'demo_battles' step. Every step goes through finishStep,
 * which does nothing for a player at another step, so repeated calls do no harm.
 */
import type { BattleConfigs, DemoBattle, Player } from '../../../src/Nft/store/records';
import { fields, Refusal } from '../../server/endpoint';
import { forUser } from '../../wallet/endpoints';
import { accountState, type World } from '../../world/World';
import { arenasOf } from './arenas';
import { findLegs } from './legs';
import { finishStep, playerOf } from './players';
import {
  createId,
  createProfile,
  createRace,
  createRival,
  getOutcome,
  inventScores,
  raceConfigOf,
  showProfiles,
  submitScore,
  type Race,
} from './races';

export const configs = {
  challenge_stake_min: 10,
  challenge_stake_max: 5000,
  bc_to_roziv_min_amount: 10_000,
  onboarding: { challenges_to_complete: 3 },
} satisfies BattleConfigs;

/** The bot's share of perfect taps: a first run beats it. */
const BOT_SKILL = 0.2;

/** Follows a training battle: the player trains until the next arena opens. */
export function finishTraining(world: World, accountId: string): void {
  // Index 1 is the second arena. If there is none, the chain gives undefined and the step stays
  // open.
  if (arenasOf(world, accountId)[1]?.access.granted) finishStep(playerOf(world, accountId), 'arena_training');
}

/** Follows a battle against another player, in an arena or among friends. */
export function countPlayed(player: Player): void {
  // Battles count at whatever step the player is, so the number can pass 3 before
  // 'limited_exchanges' is reached. That is why the check below uses >= and not equality. Somebody
  // with two battles who is at 'limited_game_modes' passes both steps with the third, as the two
  // calls run in this order.
  player.onboarding_challenges_played += 1;
  finishStep(player, 'limited_game_modes');
  if (player.onboarding_challenges_played >= configs.onboarding.challenges_to_complete)
    finishStep(player, 'limited_exchanges');
}

const demoBattles = accountState(() => new Map<string, Race>());

const showDemoBattle = (race: Race, player: Player, origin: string): DemoBattle => {
  const outcome = getOutcome(race, player.id);
  return {
    id: race.id,
    outcome: outcome === 'pending' ? 'ongoing' : outcome,
    racer_profiles: showProfiles(race, origin),
    race_config: race.race_config,
  };
};

export const onboardingEndpoints = [
  forUser('POST onboarding/battles', ({ world, user, body, origin }) => {
    const { legs_id } = fields<{ legs_id: string }>(
      fields<{ battle: unknown }>(body, 'battle').battle,
      'legs_id',
    );
    const player = playerOf(world, user.account_id);
    const own = createProfile(player, findLegs(world, user.account_id, legs_id));
    // createRival copies the level and step boost of the player's legs, so the two differ by their
    // taps alone. The spread changes just the names; player_id stays the rival's own, which
    // submitScore and the winner check rely on.
    const bot = { ...createRival(world, own), player_username: 'bot', player_first_name: 'Bot' };
    const race = createRace(createId(world, 'demo'), [own, bot], () => undefined, raceConfigOf(world));
    // With 45 steps the bot gets 9 perfect, 22 good and 14 missed taps. As its score is in first,
    // the player's is the second one and ends the race within submitScore.
    submitScore(race, bot.player_id, inventScores(race, bot.legs_step_boost, BOT_SKILL));
    demoBattles(world, user.account_id).set(race.id, race);
    return showDemoBattle(race, player, origin);
  }),

  forUser('POST onboarding/battles/:id/scores', ({ world, user, parts, body, origin }) => {
    const player = playerOf(world, user.account_id);
    // The map belongs to the account, so the id of somebody else's battle is answered with 404.
    const race = demoBattles(world, user.account_id).get(parts.id);
    if (!race) throw new Refusal(404, 'battle_not_found');
    // Whoever asks again, as the answer was lost, gets it once more.
    if (!race.isOver) submitScore(race, player.id, fields<{ score: unknown }>(body, 'score').score);
    // After a draw or defeat the step stays open, and a new battle can be started.
    if (race.winner_id === player.id) finishStep(player, 'demo_battles');
    return showDemoBattle(race, player, origin);
  }),
];
