import type {
  ArenaBattle,
  GameplayScores,
  Legs,
  Player,
  RaceConfig,
  RacerProfile,
} from '../../../src/Nft/store/records';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { SECOND } from '../../world/time';
import { worldState, type World } from '../../world/World';
import { plan } from './schedule';

/** Two racers who run the same road, each at their own time. Battles of every kind are built on it. */
export interface Race {
  id: string;
  /** The second may come later. Pictures are named by their path below /files/. */
  racer_profiles: RacerProfile[];
  race_config: RaceConfig;
  isOver: boolean;
  /** Nobody after a draw. */
  winner_id?: string;
  /** Called once, with the outcome known. */
  onEnd: () => void;
}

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

/** How many ids of each kind a world has given. None comes twice, as addresses tell by it whose battle it is. */
const counts = worldState(() => new Map<string, number>());
export function createId(world: World, kind: string): string {
  const count = (counts(world).get(kind) ?? 0) + 1;
  counts(world).set(kind, count);
  return `${kind}-${count}`;
}

export const createProfile = (player: Player, legs: Legs): RacerProfile => ({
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

/** How battles to come are run. */
export const raceConfigOf = worldState(() => ({ ...raceConfig }));

export const raceConfigControl = steer(
  'PATCH race_config',
  "members of the `race_config` of the Hero battles to come, such as the run's length: {steps: 3}",
  ({ world, body }) => Object.assign(raceConfigOf(world), fields<Partial<RaceConfig>>(body)),
);

/** It ends when both have run, or by `endRace`. */
export const createRace = (
  id: string,
  racer_profiles: RacerProfile[],
  onEnd: () => void,
  race_config: RaceConfig,
): Race => ({
  id,
  racer_profiles,
  race_config: { ...race_config },
  isOver: false,
  onEnd,
});

/** Whoever has not run by now loses against whoever has. */
export function endRace(race: Race): void {
  if (race.isOver) return;
  race.isOver = true;
  const [one, other] = race.racer_profiles;
  const points = (profile?: RacerProfile) => profile?.score?.total ?? -1;
  if (points(one) !== points(other)) race.winner_id = (points(one) > points(other) ? one : other)!.player_id;
  race.onEnd();
}

export function submitScore(race: Race, playerId: string, given: unknown): void {
  const { good, perfect, good_taps, perfect_taps, missed_taps } = fields<GameplayScores>(
    given,
    'good',
    'perfect',
    'good_taps',
    'perfect_taps',
    'missed_taps',
  );
  const profile = race.racer_profiles.find(({ player_id }) => player_id === playerId);
  if (!profile) throw new Refusal(404, 'battle_not_found');
  if (race.isOver || profile.score) throw new Refusal(422, 'score_not_accepted');
  profile.score = {
    total: good + perfect,
    good,
    perfect,
    good_taps,
    perfect_taps,
    missed_taps,
    submitted_in_time: true,
  };
  if (race.racer_profiles.length === 2 && race.racer_profiles.every(({ score }) => score)) endRace(race);
}

export const getOutcome = (race: Race, playerId: string): ArenaBattle['outcome'] => {
  if (!race.isOver) return 'pending';
  if (!race.winner_id) return 'draw';
  return race.winner_id === playerId ? 'victory' : 'defeat';
};

export const showProfiles = ({ racer_profiles }: Race, origin: string): RacerProfile[] =>
  racer_profiles.map((profile) => ({
    ...profile,
    legs_media_url: `${origin}/files/${profile.legs_media_url}`,
  }));

/** Players who are always there. They run by themselves. */
interface Rivals {
  /** How long a search takes until it finds one of them; null: nobody comes. In milliseconds, as all times here. */
  matchMs: number | null;
  /** How long after the match the battle gets its id. */
  battleMs: number;
  /** What their run takes; null: they never run. */
  runMs: number | null;
  /** The share of their perfect taps, from 0 to 1; null: as it comes. */
  skill: number | null;
}

export const rivals = worldState((): Rivals => ({
  matchMs: 4 * SECOND,
  battleMs: 700,
  runMs: 40 * SECOND,
  skill: null,
}));

const cast: [
  name: string,
  steps: number,
  legs: string,
  number: number,
  url: string,
  rarity: Legs['rarity'],
][] = [
  ['Ines', 9120, 'Coast Runner', 512, 'legs/mint.webp', 'rare'],
  ['Tomasz', 14_380, 'Gold Miner', 88, 'legs/gold_up.webp', 'epic'],
  ['Amara', 7045, 'City Pulse', 4410, 'legs/neon_up.webp', 'common'],
  ['Kenji', 11_902, 'Night Express', 1207, 'legs/neon.webp', 'rare'],
  ['Lucía', 5630, 'Garden Path', 7731, 'legs/mint_up.webp', 'common'],
];

/** Somebody about as strong as the given racer. */
export function createRival(world: World, { legs_level, legs_step_boost }: RacerProfile): RacerProfile {
  const id = createId(world, 'rival');
  const [name, steps, title, number, url, rarity] = cast[(Number(id.split('-')[1]) - 1) % cast.length]!;
  return {
    id: `racer-${id}`,
    player_id: `player-${id}`,
    player_username: name.toLowerCase().replace('í', 'i'),
    player_first_name: name,
    player_avatar_url: null,
    physical_steps: steps,
    legs_id: `legs-${id}`,
    legs_title: title,
    legs_number: number,
    legs_media_url: url,
    legs_rarity: rarity,
    legs_level,
    legs_step_boost,
  };
}

/** What the race brings to somebody who hits that share of the tiles perfectly. */
export function inventScores(
  { race_config: { steps } }: Race,
  stepBoost: number,
  skill: number,
): GameplayScores {
  const perfect_taps = Math.round(steps * skill);
  const good_taps = Math.round((steps - perfect_taps) * 0.6);
  return {
    perfect: perfect_taps * stepBoost,
    good: good_taps * Math.round((stepBoost * 3) / 10),
    perfect_taps,
    good_taps,
    missed_taps: steps - perfect_taps - good_taps,
  };
}

/** Lets a rival who is in the race run, from that time on. */
export function letRivalRun(world: World, race: Race, rival: RacerProfile, from: number): void {
  const { runMs, skill } = rivals(world);
  if (runMs === null) return;
  plan(world, from + runMs, () => {
    const hasRun = race.racer_profiles.some(({ player_id, score }) => player_id === rival.player_id && score);
    if (race.isOver || hasRun) return;
    const scores = inventScores(race, rival.legs_step_boost, skill ?? 0.35 + Math.random() * 0.4);
    submitScore(race, rival.player_id, scores);
  });
}

export const rivalsControl = steer(
  'PATCH rivals',
  'how rivals in Hero battles behave: {matchMs?, battleMs?, runMs?, skill?}; without a matchMs nobody comes, ' +
    'without a runMs nobody runs, and the skill is the share of perfect taps',
  ({ world, body }) => Object.assign(rivals(world), fields<Partial<Rivals>>(body)),
);
