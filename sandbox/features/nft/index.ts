import type { Player } from '../../../src/Nft/store/records';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { envelope } from '../../server/service';
import { accountRecords } from '../../wallet/accountRecords';
import { forUser } from '../../wallet/endpoints';
import type { Feature } from '../../world/Feature';
import { worldState, type World } from '../../world/World';
import { addCollection, collectionsControl, demoCollections, getNfts } from './collections';

/** By account id. Whoever has never played has none. */
const players = worldState(() => new Map<string, Player>());

function setPlayer(world: World, accountId: string, changes: Partial<Player>): void {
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

const player = forUser('GET player', ({ world, user }) => {
  const known = players(world).get(user.account_id);
  if (!known) throw new Refusal(404, 'player_not_found');
  return known;
});

/** The NFT gallery, and the Hero game, which feature_nft_battle and feature_hero_access turn on. */
export const nft: Feature = {
  endpoints: [getNfts],
  flags: { feature_nft: true },
  services: [{ base: '/hero/api/v1/', format: envelope, endpoints: [player] }],
  control: [
    collectionsControl,
    steer('PATCH players/:account', "members of a user's Hero player", ({ world, parts, body }) =>
      setPlayer(world, parts.account, fields<Partial<Player>>(body)),
    ),
  ],
  furnish(world, demoAccountId) {
    setPlayer(world, demoAccountId, { steps: 8412, onboarding_step: 'demo_battles' });
    for (const collection of demoCollections) addCollection(world, demoAccountId, collection);
  },
};
