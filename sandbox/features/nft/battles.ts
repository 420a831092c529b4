import type {
  Arena,
  ArenaBattle,
  ArenaTicket,
  ArenaTrainingBattle,
  BattleConfigs,
  Legs,
  Player,
  RaceConfig,
  RacerProfile,
} from '../../../src/Nft/store/records';
import { fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { inSeconds, MINUTE } from '../../world/time';
import { accountState, type World } from '../../world/World';
import { legsOf } from './legs';
import { playerOf } from './players';

const configs: BattleConfigs = {
  challenge_stake_min: 10,
  challenge_stake_max: 5000,
  bc_to_roziv_min_amount: 10_000,
  onboarding: { challenges_to_complete: 3 },
};

const raceConfig: RaceConfig = {
  steps: 45,
  tile_onscreen_duration_ms: 3000,
  tile_onscreen_duration_end_ms: 2200,
  min_tile_distance: 2,
  max_tile_distance: 6,
  double_tile_percent: 8,
  good_overlap_percent: 65,
  perfect_overlap_percent: 80,
  x2_score_tiles_amount: 3,
  x3_score_tiles_amount: 2,
  x5_score_tiles_amount: 1,
};

const createArenas = (): Arena[] => {
  const open = {
    granted: true,
    protocol: 'fixed',
    arena_id: '',
    threshold: 0,
    played: 0,
    progress: 0,
  } as const;
  return [
    { id: 'arena-park', label: 'Park', stake: 0, position: 1, access: open },
    { id: 'arena-street', label: 'Street', stake: 50, position: 2, access: open },
    {
      id: 'arena-stadium',
      label: 'Stadium',
      stake: 250,
      position: 3,
      access: { ...open, granted: false, protocol: 'battle_proved', arena_id: 'arena-street', threshold: 5 },
    },
    {
      id: 'arena-olympus',
      label: 'Olympus',
      stake: 1000,
      position: 4,
      access: {
        ...open,
        granted: false,
        protocol: 'victory_proved',
        arena_id: 'arena-stadium',
        threshold: 10,
      },
    },
  ];
};

/** What is open for a player, and the arenas as that player may enter them. */
interface Battles {
  arenas: Arena[];
  tickets: ArenaTicket[];
  arenaBattles: ArenaBattle[];
  trainingBattles: ArenaTrainingBattle[];
}

const battlesOf = accountState((): Battles => ({
  arenas: createArenas(),
  tickets: [],
  arenaBattles: [],
  trainingBattles: [],
}));

const createProfile = (player: Player, legs: Legs): RacerProfile => ({
  id: `racer-${player.id}`,
  player_id: player.id,
  player_username: player.username,
  player_first_name: player.first_name,
  player_avatar_url: player.avatar_url,
  physical_steps: player.steps,
  legs_id: legs.id,
  legs_title: legs.title,
  legs_number: legs.number,
  legs_media_url: legs.url,
  legs_rarity: legs.rarity,
  legs_level: legs.level,
  legs_step_boost: legs.step_boost,
});

/** The other side of every battle that tests put up. */
const rival: Omit<RacerProfile, 'id' | 'legs_media_url'> = {
  player_id: 'player-ines',
  player_username: 'ines',
  player_first_name: 'Ines',
  player_avatar_url: null,
  physical_steps: 9120,
  legs_id: 'legs-ines',
  legs_title: 'Coast Runner',
  legs_number: 512,
  legs_rarity: 'rare',
  legs_level: 3,
  legs_step_boost: 18,
};

function createBattle(world: World, accountId: string, origin: string): ArenaTrainingBattle {
  const [legs] = legsOf(world, accountId);
  const profile = createProfile(playerOf(world, accountId), legs!);
  return {
    id: 'battle-1',
    status: 'ongoing',
    outcome: 'pending',
    autocomplete_at: inSeconds(world.clock.now() + 10 * MINUTE),
    racer_profiles: [
      { ...profile, legs_media_url: `${origin}/files/${profile.legs_media_url}` },
      { id: 'racer-ines', ...rival, legs_media_url: `${origin}/files/legs/mint.webp` },
    ],
    race_config: raceConfig,
  };
}

export const battleEndpoints = [
  forUser('GET config', () => configs),
  forUser('GET arenas', ({ world, user }) => battlesOf(world, user.account_id).arenas),
  forUser('GET arena_tickets', ({ world, user }) => battlesOf(world, user.account_id).tickets),
  forUser('GET arena_battles', ({ world, user }) => battlesOf(world, user.account_id).arenaBattles),
  forUser(
    'GET onboarding/arena_training_battles',
    ({ world, user }) => battlesOf(world, user.account_id).trainingBattles,
  ),
];

export const battleControl = [
  steer(
    'POST arena_tickets/:account',
    'an open search for a rival, made of these members',
    ({ world, parts, body }) => {
      battlesOf(world, parts.account).tickets.push({
        id: 'ticket-1',
        status: 'pending',
        expires_at: inSeconds(world.clock.now() + MINUTE),
        battle_id: null,
        arena_id: 'arena-street',
        ...fields<Partial<ArenaTicket>>(body),
      });
    },
  ),

  steer(
    'POST arena_battles/:account',
    'an open arena battle, without a search',
    ({ world, parts, body, origin }) => {
      battlesOf(world, parts.account).arenaBattles.push({
        ...createBattle(world, parts.account, origin),
        gross_prize: 100,
        payout: 0,
        fee: 10,
        fee_percent: 10,
        ...fields<Partial<ArenaBattle>>(body),
      });
    },
  ),

  steer('POST training_battles/:account', 'an open training battle', ({ world, parts, body, origin }) => {
    battlesOf(world, parts.account).trainingBattles.push({
      ...createBattle(world, parts.account, origin),
      ...fields<Partial<ArenaTrainingBattle>>(body),
    });
  }),
];
