import type { Player } from '../../../src/Nft/store/records';
import { fields } from '../../server/endpoint';
import { envelope } from '../../server/service';
import { steer } from '../../server/steer';
import type { Feature } from '../../world/Feature';
import { countFeat } from './arenas';
import { battleControl, battleEndpoints } from './battles';
import { addCollection, collectionsControl, demoCollections, getNfts } from './collections';
import { exchangeEndpoints } from './exchange';
import { friendsControl, friendsEndpoints, furnishFriends } from './friends';
import { leagueEndpoints } from './leagues';
import { addLegs, demoLegs, legsControl, legsEndpoints, refillByAd } from './legs';
import { onboardingEndpoints } from './onboarding';
import { playerEndpoints, playerOf, setPlayer } from './players';

/** The NFT gallery, and the Hero game. */
export const nft: Feature = {
  endpoints: [getNfts],
  flags: {
    feature_nft: true,
    feature_nft_battle: true,
    feature_hero_access: true,
    feature_currency_exchange: true,
    feature_nft_ad_refill: true,
  },
  services: [
    {
      base: '/hero/api/v1/',
      format: envelope,
      endpoints: [
        ...playerEndpoints,
        ...legsEndpoints,
        ...battleEndpoints,
        ...onboardingEndpoints,
        ...leagueEndpoints,
        ...exchangeEndpoints,
        ...friendsEndpoints,
      ],
    },
  ],
  control: [
    collectionsControl,
    steer('GET players/:account', "a user's Hero player", ({ world, parts }) =>
      playerOf(world, parts.account),
    ),
    steer('PATCH players/:account', "members of a user's Hero player", ({ world, parts, body }) =>
      setPlayer(world, parts.account, fields<Partial<Player>>(body)),
    ),
    ...legsControl,
    ...battleControl,
    ...friendsControl,
  ],
  payForAd(world, { legs_id }, placement) {
    if (legs_id) refillByAd(world, legs_id, placement === 'HERO_LEGS_ENERGY_RESTORE_2' ? 2 : 1);
  },
  furnish(world, demoAccountId) {
    setPlayer(world, demoAccountId, {
      steps: 8412,
      battle_coins: 13_250,
      onboarding_step: 'completed',
      onboarding_challenges_played: 14,
      onboarding_challenges_submitted: 3,
    });
    for (const legs of demoLegs) addLegs(world, demoAccountId, legs);
    for (const isVictory of [true, false]) countFeat(world, demoAccountId, 'arena-novice', isVictory);
    furnishFriends(world, demoAccountId);
    for (const collection of demoCollections) addCollection(world, demoAccountId, collection);
  },
};
