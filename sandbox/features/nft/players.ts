import type { Player } from '../../../src/Nft/store/records';
import { Refusal } from '../../server/endpoint';
import { accountRecords } from '../../wallet/accountRecords';
import { forUser } from '../../wallet/endpoints';
import { worldState, type World } from '../../world/World';

/** By account id. Whoever has never played has none. */
const players = worldState(() => new Map<string, Player>());

export function setPlayer(world: World, accountId: string, changes: Partial<Player>): void {
  const user = accountRecords(world).get(accountId);
  if (!user) throw new Refusal(404, 'user_not_found');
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
  const player = players(world).get(accountId);
  if (!player) throw new Refusal(404, 'player_not_found');
  return player;
}

/** Takes battle coins, or refuses. */
export function charge(player: Player, price: number): void {
  if (player.battle_coins < price) throw new Refusal(422, 'not_enough_battle_coins');
  player.battle_coins -= price;
}

export const playerEndpoints = [
  forUser('GET player', ({ world, user }) => playerOf(world, user.account_id)),

  forUser('POST player', ({ world, user }) => {
    setPlayer(world, user.account_id, {});
    return playerOf(world, user.account_id);
  }),
];
