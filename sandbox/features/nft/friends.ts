import type { Challenge, ChallengeInvitation, Legs } from '../../../src/Nft/store/records';
import { fields, Refusal } from '../../server/endpoint';
import { steer, type Switch } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { DAY, inSeconds, MINUTE, SECOND } from '../../world/time';
import { worldState, type World } from '../../world/World';
import { addLegs, countBattle, findLegs, legsOf, requireEnergy, spendEnergy } from './legs';
import { configs, countPlayed } from './onboarding';
import { charge, playerOf, setPlayer } from './players';
import {
  createId,
  createProfile,
  createRace,
  endRace,
  inventScores,
  raceConfigOf,
  showProfiles,
  submitScore,
  type Race,
} from './races';
import { catchUp, plan } from './schedule';

/** A friend has so long to accept, and then to run. */
const OPEN = DAY;
const RUN = 3 * MINUTE;
/** A prize or refund becomes a payout so long after the battle's end. */
const ACCOUNTING = 4 * SECOND;
const PRIZE_FEE_PERCENT = 10;
const MOST_BATTLES = 20;

interface Payout {
  id: string;
  accountId: string;
  amount: number;
  applied_fee_percent: number;
  isClaimed: boolean;
}

/** A friends battle. */
interface Duel {
  race: Race;
  state: Challenge['state'];
  /** Who has made it, and who has accepted it. */
  accounts: string[];
  legs: Legs[];
  stake: number;
  /** In milliseconds. */
  expiresAt: number;
  token: string;
  isArchived: boolean;
}

interface Invitation {
  id: string;
  accountId: string;
  duel: Duel;
  isArchived: boolean;
}

const friendsOf = worldState(() => ({
  duels: [] as Duel[],
  invitations: [] as Invitation[],
  payouts: [] as Payout[],
}));

function pay(world: World, accountId: string, duel: Duel, amount: number, feePercent = 0): void {
  plan(world, world.clock.now() + ACCOUNTING, () =>
    friendsOf(world).payouts.push({
      id: `${duel.race.id}/${accountId}`,
      accountId,
      amount,
      applied_fee_percent: feePercent,
      isClaimed: false,
    }),
  );
}

/** Who wins gets both stakes, less the fee. After a draw everybody gets their own back. */
function settle(world: World, duel: Duel): void {
  const { race, stake, accounts } = duel;
  duel.state = 'completed';
  accounts.forEach((accountId, index) => {
    const player = playerOf(world, accountId);
    if (race.racer_profiles[index]?.score) {
      countBattle(duel.legs[index]!);
      countPlayed(player);
    }
    if (!race.winner_id) return pay(world, accountId, duel, stake);
    const fee = Math.round((2 * stake * PRIZE_FEE_PERCENT) / 100);
    if (race.winner_id === player.id) pay(world, accountId, duel, 2 * stake - fee, PRIZE_FEE_PERCENT);
  });
}

function createDuel(world: World, accountId: string, legs: Legs): Duel {
  const id = createId(world, 'challenge');
  const own = createProfile(playerOf(world, accountId), legs);
  const duel: Duel = {
    race: createRace(id, [own], () => settle(world, duel), raceConfigOf(world)),
    state: 'initiated',
    accounts: [accountId],
    legs: [legs],
    stake: 0,
    expiresAt: world.clock.now() + OPEN,
    token: `invite-${id}`,
    isArchived: false,
  };
  friendsOf(world).duels.push(duel);
  expireAt(world, duel, duel.expiresAt);
  return duel;
}

function setStake(world: World, duel: Duel, stake: number): void {
  charge(playerOf(world, duel.accounts[0]!), stake);
  duel.stake = stake;
  duel.state = 'submitted';
  expireAt(world, duel, world.clock.now() + OPEN);
}

function expireAt(world: World, duel: Duel, time: number): void {
  duel.expiresAt = time;
  plan(world, time, () => {
    const isOpen = ['initiated', 'awaiting_stake', 'submitted'].includes(duel.state);
    if (!isOpen || duel.expiresAt !== time) return;
    duel.state = 'expired';
    if (duel.stake > 0) pay(world, duel.accounts[0]!, duel, duel.stake);
  });
}

const refusals: Partial<Record<Challenge['state'], string>> = {
  expired: 'challenge_expired',
  cancelled: 'challenge_cancelled',
  accepted: 'challenge_taken',
  completed: 'challenge_taken',
};

function accept(world: World, duel: Duel, accountId: string, legs: Legs): void {
  const player = playerOf(world, accountId);
  if (duel.state !== 'submitted') throw new Refusal(422, refusals[duel.state] ?? 'challenge_not_ready');
  requireEnergy(legs);
  charge(player, duel.stake);
  spendEnergy(world, legs);
  duel.state = 'accepted';
  duel.accounts.push(accountId);
  duel.legs.push(legs);
  duel.race.racer_profiles.push(createProfile(player, legs));
  plan(world, world.clock.now() + RUN, () => endRace(duel.race));
}

function findDuel(world: World, id: string): Duel {
  catchUp(world);
  const duel = friendsOf(world).duels.find(({ race }) => race.id === id);
  if (!duel) throw new Refusal(404, 'challenge_not_found');
  return duel;
}

function findOwnDuel(world: World, accountId: string, id: string): Duel {
  const duel = findDuel(world, id);
  if (duel.accounts[0] !== accountId) throw new Refusal(404, 'challenge_not_found');
  return duel;
}

function show(world: World, duel: Duel, accountId: string, origin: string): Challenge {
  const { race, state, stake, expiresAt, token } = duel;
  const payout = friendsOf(world).payouts.find(({ id }) => id === `${race.id}/${accountId}`);
  return {
    id: race.id,
    state,
    stake,
    expires_at: inSeconds(expiresAt),
    invitation_url: `https://app.roziv.example/hero/invite/${token}`,
    winner_id: race.winner_id ?? null,
    racer_profiles: showProfiles(race, origin),
    race_config: race.race_config,
    payout: payout && { id: payout.id, applied_fee_percent: payout.applied_fee_percent },
  };
}

function showInvitation(world: World, { id, accountId, duel }: Invitation): ChallengeInvitation {
  const challenger = playerOf(world, duel.accounts[0]!);
  const isMine = duel.accounts[1] === accountId;
  const status = isMine ? duel.state : duel.state === 'submitted' ? 'active' : 'missed';
  return {
    id,
    status,
    challenge_id: duel.race.id,
    stake: duel.stake,
    expires_at: inSeconds(duel.expiresAt),
    challenger_username: challenger.username,
    challenger_first_name: challenger.first_name,
    challenger_avatar_url: challenger.avatar_url,
  };
}

/** Whoever comes by the same link again has the same invitation. */
function invite(world: World, accountId: string, duel: Duel): Invitation {
  const { invitations } = friendsOf(world);
  const known = invitations.find(
    (invitation) => invitation.duel === duel && invitation.accountId === accountId,
  );
  if (known) return known;
  if (duel.state !== 'submitted') throw new Refusal(404, 'challenge_not_found');
  const invitation = { id: createId(world, 'invitation'), accountId, duel, isArchived: false };
  invitations.push(invitation);
  return invitation;
}

const readIds = (body: unknown) => fields<{ ids: string[] }>(body, 'ids').ids;

export const friendsEndpoints = [
  forUser('GET challenges', ({ world, user, origin }) => {
    catchUp(world);
    return friendsOf(world)
      .duels.filter(({ accounts, isArchived }) => accounts[0] === user.account_id && !isArchived)
      .map((duel) => show(world, duel, user.account_id, origin));
  }),

  forUser('POST challenges', ({ world, user, body, origin }) => {
    const { legs_id } = fields<{ legs_id: string }>(
      fields<{ challenge: unknown }>(body, 'challenge').challenge,
      'legs_id',
    );
    const open = friendsOf(world).duels.filter(
      ({ accounts, isArchived }) => accounts[0] === user.account_id && !isArchived,
    );
    if (open.length >= MOST_BATTLES) throw new Refusal(422, 'too_many_challenges');
    const legs = findLegs(world, user.account_id, legs_id);
    spendEnergy(world, legs);
    return show(world, createDuel(world, user.account_id, legs), user.account_id, origin);
  }),

  forUser('POST challenges/archivations', ({ world, user, body }) => {
    for (const id of readIds(body)) findOwnDuel(world, user.account_id, id).isArchived = true;
  }),

  forUser('GET challenges/:id', ({ world, user, parts, origin }) =>
    show(world, findDuel(world, parts.id), user.account_id, origin),
  ),

  // Another run for the same battle. Only the last one counts.
  forUser('POST challenges/:id/retries', ({ world, user, parts, origin }) => {
    const duel = findOwnDuel(world, user.account_id, parts.id);
    if (duel.state !== 'initiated' && duel.state !== 'awaiting_stake')
      throw new Refusal(422, 'challenge_already_submitted');
    spendEnergy(world, duel.legs[0]!);
    duel.state = 'initiated';
    delete duel.race.racer_profiles[0]!.score;
    return show(world, duel, user.account_id, origin);
  }),

  forUser('POST challenges/:id/scores', ({ world, user, parts, body }) => {
    const duel = findDuel(world, parts.id);
    submitScore(
      duel.race,
      playerOf(world, user.account_id).id,
      fields<{ score: unknown }>(body, 'score').score,
    );
    if (duel.state === 'initiated') duel.state = 'awaiting_stake';
  }),

  forUser('POST challenges/:id/submitted', ({ world, user, parts, body, origin }) => {
    const duel = findOwnDuel(world, user.account_id, parts.id);
    const { stake } = fields<{ stake: number }>(body, 'stake');
    const { challenge_stake_min: min, challenge_stake_max: max } = configs;
    if (duel.state !== 'awaiting_stake') throw new Refusal(422, 'challenge_already_submitted');
    if (!Number.isInteger(stake) || stake < min || stake > max) throw new Refusal(422, 'invalid_stake');
    setStake(world, duel, stake);
    return show(world, duel, user.account_id, origin);
  }),

  // Nobody waits for this refund.
  forUser('POST challenges/:id/cancelled', ({ world, user, parts }) => {
    const duel = findOwnDuel(world, user.account_id, parts.id);
    if (duel.state === 'cancelled') return;
    if (duel.race.isOver || duel.state === 'accepted' || duel.state === 'expired')
      throw new Refusal(422, 'challenge_not_cancellable');
    duel.state = 'cancelled';
    playerOf(world, user.account_id).battle_coins += duel.stake;
  }),

  forUser('POST payouts/claims', ({ world, user, body }) => {
    catchUp(world);
    const payouts = readIds(body).map((id) => friendsOf(world).payouts.find((payout) => payout.id === id));
    if (payouts.some((payout) => payout?.accountId !== user.account_id))
      throw new Refusal(404, 'payout_not_found');
    for (const payout of payouts) {
      if (payout!.isClaimed) continue;
      payout!.isClaimed = true;
      playerOf(world, user.account_id).battle_coins += payout!.amount;
    }
  }),

  forUser('GET challenge_invitations', ({ world, user }) => {
    catchUp(world);
    return friendsOf(world)
      .invitations.filter(({ accountId, isArchived }) => accountId === user.account_id && !isArchived)
      .map((invitation) => showInvitation(world, invitation))
      .filter(({ status }) => status !== 'missed');
  }),

  forUser('POST challenge_invitations', ({ world, user, body }) => {
    catchUp(world);
    const { invitation_token } = fields<{ invitation_token: string }>(body, 'invitation_token');
    const duel = friendsOf(world).duels.find(({ token }) => token === invitation_token);
    if (!duel) throw new Refusal(404, 'challenge_not_found');
    if (duel.accounts[0] === user.account_id) throw new Refusal(422, 'invited_to_own_challenge');
    return showInvitation(world, invite(world, user.account_id, duel));
  }),

  forUser('POST challenge_invitations/archivations', ({ world, user, body }) => {
    const ids = readIds(body);
    for (const invitation of friendsOf(world).invitations)
      if (invitation.accountId === user.account_id && ids.includes(invitation.id))
        invitation.isArchived = true;
  }),

  forUser('POST challenge_invitations/:id/accepted', ({ world, user, parts, body, origin }) => {
    catchUp(world);
    const { legs_id } = fields<{ legs_id: string }>(body, 'legs_id');
    const invitation = friendsOf(world).invitations.find(
      ({ id, accountId }) => id === parts.id && accountId === user.account_id,
    );
    if (!invitation) throw new Refusal(404, 'invitation_not_found');
    accept(world, invitation.duel, user.account_id, findLegs(world, user.account_id, legs_id));
    return show(world, invitation.duel, user.account_id, origin);
  }),
];

const accountOf = (name: string) => `${name}.roziv.near`;

/** People who play when a test says so. They never run out of energy or battle coins. */
function wakeFriend(world: World, name: string): [accountId: string, legs: Legs] {
  const accountId = accountOf(name);
  setPlayer(world, accountId, { steps: 7310, battle_coins: 100_000, onboarding_step: 'completed' });
  if (legsOf(world, accountId).length === 0)
    addLegs(world, accountId, {
      url: 'legs/gold.webp',
      title: 'Golden Strider',
      rarity: 'epic',
      level: 4,
      step_boost: 24,
    });
  const [legs] = legsOf(world, accountId);
  legs!.current_energy = legs!.max_energy;
  return [accountId, legs!];
}

interface Run {
  /** The taps beside them are always the same. */
  points?: number;
  /** The share of perfect taps, from 0 to 1. Taps and points follow from it, whatever `points` says. */
  skill?: number;
}

function run(world: World, { race }: Duel, accountId: string, { points = 400, skill }: Run): void {
  const { id } = playerOf(world, accountId);
  const { legs_step_boost } = race.racer_profiles.find(({ player_id }) => player_id === id)!;
  const given = { good: 0, perfect: points, good_taps: 9, perfect_taps: 30, missed_taps: 6 };
  submitScore(race, id, skill === undefined ? given : inventScores(race, legs_step_boost, skill));
}

interface Prepared extends Run {
  stake?: number;
  expiresInMs?: number;
}

/** A battle that somebody has run already. With a stake it is open to friends. */
function prepare(world: World, accountId: string, legs: Legs, body: unknown): Duel {
  const { stake, expiresInMs, ...played } = fields<Prepared>(body ?? {});
  const duel = createDuel(world, accountId, legs);
  run(world, duel, accountId, played);
  duel.state = 'awaiting_stake';
  if (stake !== undefined) setStake(world, duel, stake);
  if (expiresInMs !== undefined) expireAt(world, duel, world.clock.now() + expiresInMs);
  return duel;
}

/** One battle won, one that waits for a friend, and one to which a friend invites. */
export function furnishFriends(world: World, accountId: string): void {
  const [legs] = legsOf(world, accountId);
  const won = prepare(world, accountId, legs!, { skill: 0.8, stake: 700 });
  const [maya, hers] = wakeFriend(world, 'maya');
  accept(world, won, maya, hers);
  run(world, won, maya, { skill: 0.45 });
  prepare(world, accountId, legs!, { skill: 0.6, stake: 150 });
  invite(world, accountId, prepare(world, ...wakeFriend(world, 'noah'), { skill: 0.4, stake: 200 }));
}

export const friendsControl: Switch[] = [
  steer(
    'GET challenges/:account',
    "a user's friends battles, archived ones too",
    ({ world, parts, origin }) => {
      catchUp(world);
      return friendsOf(world)
        .duels.filter(({ accounts }) => accounts.includes(parts.account))
        .map((duel) => show(world, duel, parts.account, origin));
    },
  ),

  steer(
    'POST challenges/:account',
    'a friends battle that its maker has run: {points?, stake?, expiresInMs?}; without a stake it waits for one',
    ({ world, parts, body }) => {
      const [legs] = legsOf(world, parts.account);
      if (!legs) throw new Refusal(404, 'legs_not_found');
      const { race, token } = prepare(world, parts.account, legs, body);
      return { id: race.id, token };
    },
  ),

  steer(
    'POST challenges/:id/friends/:name',
    'maya or noah accepts a friends battle, and has run if there are {points}',
    ({ world, parts, body }) => {
      const duel = findDuel(world, parts.id);
      const [accountId, legs] = wakeFriend(world, parts.name);
      if (!duel.accounts.includes(accountId)) accept(world, duel, accountId, legs);
      const { points } = fields<Prepared>(body ?? {});
      if (points !== undefined) run(world, duel, accountId, { points });
    },
  ),

  steer(
    'POST invitations/:account/:name',
    'a battle to which maya or noah invites a user: {points?, stake?, expiresInMs?, isListed?}; "hero/invite/<token>" is ' +
      'its link, which a listed one has followed',
    ({ world, parts, body }) => {
      const duel = prepare(world, ...wakeFriend(world, parts.name), { stake: 100, ...fields(body ?? {}) });
      if (fields<{ isListed?: boolean }>(body ?? {}).isListed) invite(world, parts.account, duel);
      return { id: duel.race.id, token: duel.token };
    },
  ),
];
