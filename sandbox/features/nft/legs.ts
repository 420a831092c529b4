import type { Legs, NextLevel, Trait } from '../../../src/Nft/store/records';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { HOUR, inSeconds, SECOND } from '../../world/time';
import { accountState, worldState, type World } from '../../world/World';
import { charge, finishStep, playerOf } from './players';
import { catchUp, plan } from './schedule';

/** What one unit of energy takes to come back. Units come back one after the other. */
const RESTORING = 4 * HOUR;
const LAST_LEVEL = 10;

/** Pictures are named by their path below /files/. */
const collectionsOf = accountState((): { legs: Legs[] } => ({ legs: [] }));

/** Whoever has ever had legs. */
const owners = worldState(() => new Set<string>());

/** A player's legs, with the energy that has come back by now. */
export function legsOf(world: World, accountId: string): Legs[] {
  catchUp(world);
  const now = inSeconds(world.clock.now());
  const { legs } = collectionsOf(world, accountId);
  for (const pair of legs) {
    const waiting = pair.energy_cooldowns.filter((time) => time > now);
    const back = pair.energy_cooldowns.length - waiting.length;
    pair.current_energy = Math.min(pair.current_energy + back, pair.max_energy);
    pair.energy_cooldowns = waiting;
  }
  return legs;
}

export function findLegs(world: World, accountId: string, id: string): Legs {
  const legs = legsOf(world, accountId).find((pair) => pair.id === id);
  if (!legs) throw new Refusal(404, 'legs_not_found');
  return legs;
}

export function requireEnergy(legs: Legs): void {
  if (legs.current_energy < 1) throw new Refusal(422, 'not_enough_energy');
}

/** What a battle costs its legs. */
export function spendEnergy(world: World, legs: Legs): void {
  requireEnergy(legs);
  legs.current_energy -= 1;
  const from = legs.energy_cooldowns.at(-1) ?? inSeconds(world.clock.now());
  legs.energy_cooldowns.push(from + RESTORING / 1000);
}

/** Gives one unit before its time: for a battle that didn't come about, or for an ad. */
export function giveEnergy(legs: Legs): void {
  if (legs.current_energy >= legs.max_energy) return;
  legs.current_energy += 1;
  legs.energy_cooldowns.pop();
}

/** How long after its end an ad is paid for. */
const AD_CHECK = 3 * SECOND;

/** An ad gives energy to the legs that it names. It doesn't say whose they are: all that are called so get some. */
export function refillByAd(world: World, legsId: unknown, units: number): void {
  plan(world, world.clock.now() + AD_CHECK, () => {
    const refilled = [...owners(world)]
      .flatMap((owner) => legsOf(world, owner))
      .filter(({ id }) => id === legsId);
    for (const legs of refilled) for (let unit = 0; unit < units; unit += 1) giveEnergy(legs);
  });
}

const createLevel = (number: number): NextLevel | null =>
  number > LAST_LEVEL
    ? null
    : {
        id: `level-${number}`,
        number,
        price: 200 * number,
        progress: 0,
        threshold: 2 * number + 2,
        status: 'locked',
      };

/** A battle that was played brings the next level nearer. */
export function countBattle({ next_level }: Legs): void {
  if (!next_level) return;
  next_level.progress += 1;
  if (next_level.progress >= next_level.threshold) next_level.status = 'unlocked';
}

/** Sells each level once, as it is gone from the legs afterwards. */
function levelUp(world: World, accountId: string, legs: Legs, levelId: string): void {
  const level = legs.next_level;
  if (level?.id !== levelId) throw new Refusal(422, 'level_not_available');
  if (level.status !== 'unlocked') throw new Refusal(422, 'level_locked');
  charge(playerOf(world, accountId), level.price);
  legs.level = level.number;
  legs.step_boost = Math.round(legs.step_boost * 1.25);
  legs.next_level = createLevel(level.number + 1);
  // Each level brings another of the pair's two designs.
  legs.url = legs.url.endsWith('_up.webp')
    ? legs.url.replace('_up', '')
    : legs.url.replace('.webp', '_up.webp');
}

export function addLegs(world: World, accountId: string, given: Partial<Legs>): void {
  owners(world).add(accountId);
  const { legs } = collectionsOf(world, accountId);
  const { level = 1, max_energy = 3 } = given;
  legs.push({
    id: `legs-${legs.length + 1}`,
    title: 'Roziv Legs',
    number: 1000 + legs.length,
    url: 'legs/neon.webp',
    level,
    next_level: createLevel(level + 1),
    step_boost: 10,
    current_energy: max_energy,
    max_energy,
    energy_cooldowns: [],
    rarity: 'common',
    traits: [],
    collection: null,
    // Their next level counts on, in this world only.
    ...structuredClone(given),
  });
}

const shown = (legs: Legs, origin: string): Legs => ({ ...legs, url: `${origin}/files/${legs.url}` });

export const legsEndpoints = [
  forUser('GET legs', ({ world, user, origin }) =>
    legsOf(world, user.account_id).map((legs) => shown(legs, origin)),
  ),

  forUser('GET legs/:id', ({ world, user, parts, origin }) =>
    shown(findLegs(world, user.account_id, parts.id), origin),
  ),

  forUser('POST onboarding/legs_gift', ({ world, user, origin }) => {
    const player = playerOf(world, user.account_id);
    if (player.onboarding_step !== 'legs_acquisition') throw new Refusal(422, 'legs_gift_not_available');
    addLegs(world, user.account_id, giftedLegs);
    finishStep(player, 'legs_acquisition');
    return shown(legsOf(world, user.account_id).at(-1)!, origin);
  }),

  forUser('POST legs/:id/recharges', ({ world, user, parts, origin }) => {
    const player = playerOf(world, user.account_id);
    const legs = findLegs(world, user.account_id, parts.id);
    if (!player.free_recharge_available) throw new Refusal(422, 'free_recharge_unavailable');
    player.free_recharge_available = false;
    legs.current_energy = legs.max_energy;
    legs.energy_cooldowns = [];
    return shown(legs, origin);
  }),

  forUser('POST legs/:id/levels/:level/purchased', ({ world, user, parts, origin }) => {
    const legs = findLegs(world, user.account_id, parts.id);
    levelUp(world, user.account_id, legs, parts.level);
    return shown(legs, origin);
  }),
];

export const legsControl = [
  steer('GET legs/:account', "a Hero player's legs", ({ world, parts }) => legsOf(world, parts.account)),

  steer('PUT legs/:account', 'gives a Hero player these legs and no others', ({ world, parts, body }) => {
    collectionsOf(world, parts.account).legs = [];
    for (const legs of body as Partial<Legs>[]) addLegs(world, parts.account, legs);
  }),

  steer('PATCH legs/:account/:id', 'members of one pair of legs', ({ world, parts, body }) =>
    Object.assign(findLegs(world, parts.account, parts.id), fields<Partial<Legs>>(body)),
  ),
];

const traits = (...named: [type: string, name: string, weight: number][]): Trait[] =>
  named.map(([type, name, weight]) => ({ type, name, weight }));

const giftedLegs: Partial<Legs> = {
  title: 'Mint Rookie',
  number: 9310,
  url: 'legs/mint.webp',
  rarity: 'common',
  collection: {
    name: 'First Steps',
    description: 'Everybody starts somewhere. These start on the left foot.',
  },
  traits: traits(
    ['Shoes', 'Everyday Runners', 38],
    ['Trousers', 'Rolled-up Denim', 31],
    ['Scene', 'Morning Park', 27],
    ['Light', 'Soft Mint', 24],
  ),
};

export const demoLegs: Partial<Legs>[] = [
  {
    title: 'Neon Drifter',
    number: 2041,
    url: 'legs/neon.webp',
    level: 3,
    step_boost: 20,
    next_level: { ...createLevel(4)!, progress: 7 },
    rarity: 'rare',
    collection: {
      name: 'Night Circuit',
      description:
        'Built for the hours when the city belongs to runners. The soles remember every street they have touched, and ' +
        'give the light back on the next lap.',
    },
    traits: traits(
      ['Shoes', 'Afterglow High-tops', 4.5],
      ['Trousers', 'Reflective Joggers', 12],
      ['Scene', 'Midnight Grid', 8],
      ['Light', 'Pink Halo', 21],
    ),
  },
  {
    title: 'Golden Strider',
    number: 77,
    url: 'legs/gold.webp',
    level: 6,
    step_boost: 46,
    max_energy: 5,
    rarity: 'epic',
    collection: {
      name: 'Hall of Steps',
      description:
        'Cast for walkers who went once round the globe without leaving home. There are a hundred pairs, and no two of ' +
        'them have the same stride.',
    },
    traits: traits(
      ['Shoes', 'Winged Golds', 0.7],
      ['Trousers', 'Champion Stripes', 3],
      ['Scene', 'Victory Arch', 2.5],
      ['Light', 'First Sun', 6],
    ),
  },
  giftedLegs,
];
