/*
 * Runs arena battles from the search for a rival to the payout. A search takes stake and energy,
 * then either expires and returns them or becomes a battle, which pays its prize when the race
 * ends; training skips the search and the stake. Matches and deadlines are planned on the world's
 * clock, and requests call catchUp before they read, so that whatever is due has happened.
 * Searches and battles are kept by account and only marked, not removed. The control entries at
 * the end open searches and battles directly.
 */
import type { ArenaBattle, ArenaTicket, ArenaTrainingBattle, Legs } from '../../../src/Nft/store/records';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { inSeconds, MINUTE } from '../../world/time';
import { accountState, type World } from '../../world/World';
import { arenasOf, countFeat, featsOf, FIRST_ARENA } from './arenas';
import { countBattle, findLegs, giveEnergy, legsOf, requireEnergy, spendEnergy } from './legs';
import { configs, countPlayed, finishTraining } from './onboarding';
import { charge, playerOf } from './players';
import {
  createId,
  createProfile,
  createRace,
  createRival,
  endRace,
  getOutcome,
  letRivalRun,
  raceConfigControl,
  raceConfigOf,
  rivals,
  rivalsControl,
  showProfiles,
  submitScore,
  type Race,
} from './races';
import { catchUp, plan } from './schedule';

/** How long a search waits for a rival, and a battle for its runs. */
const SEARCH = MINUTE;
const BATTLE = 2 * MINUTE;
const PRIZE_FEE_PERCENT = 10;

interface Battle {
  race: Race;
  /** In milliseconds. */
  endsAt: number;
  /**
   * Only takes the battle off the lists; it can still be fetched by its id.
   */
  isAcknowledged: boolean;
  /** What each side has put in; training is free. */
  stake: number;
}

interface Search {
  /** Cancelled and acknowledged ones are gone. */
  ticket: ArenaTicket;
  /**
   * 'open' covers pending, matched and expired tickets alike, which the ticket's own status tells
   * apart. 'exchanged' means the player has asked for the submission token.
   */
  state: 'open' | 'cancelled' | 'acknowledged' | 'exchanged';
  /**
   * What was charged at the start, so that giveBack returns the same amount.
   */
  stake: number;
  legs: Legs;
  /**
   * Missing until the race starts, which is some time after the match.
   */
  battle?: Battle;
}

const battlesOf = accountState(() => ({
  searches: [] as Search[],
  arena: [] as Battle[],
  training: [] as Battle[],
}));

/** What the maker keeps of a won stake, and what the player gets. */
function getPrize({ race, stake }: Battle, playerId: string) {
  // Both sides put in the same. With a stake of 50 the gross prize is 100: a victory pays 90 after
  // a fee of 10, a draw returns the 50 without a fee, and anything else pays 0.
  const gross_prize = 2 * stake;
  const outcome = getOutcome(race, playerId);
  const fee = outcome === 'victory' ? Math.round((gross_prize * PRIZE_FEE_PERCENT) / 100) : 0;
  const payout = outcome === 'victory' ? gross_prize - fee : outcome === 'draw' ? stake : 0;
  return { gross_prize, fee, payout, fee_percent: PRIZE_FEE_PERCENT };
}

/** Puts a player and a rival on the road from that time on. When it is over, the prize is paid. */
function startBattle(
  world: World,
  accountId: string,
  { legs, stake, arenaId, from }: { legs: Legs; stake: number; arenaId?: string; from: number },
): Battle {
  const own = createProfile(playerOf(world, accountId), legs);
  const rival = createRival(world, own);
  // Runs when the race ends, which is why it can use `race` and `battle` from further down. Called
  // before both are set, it would throw a ReferenceError.
  const settle = () => {
    const player = playerOf(world, accountId);
    // The stake left the player's coins when the search began, so the payout is added whole: with
    // a stake of 250 a victory adds 450, a net gain of 200.
    player.battle_coins += getPrize(battle, player.id).payout;
    // Who hasn't run gets no credit for the battle: legs, feats and onboarding stay as they were.
    if (!own.score) return;
    countBattle(legs);
    // Training has no arena of its own and counts for the first one, where two battles open
    // arena-novice.
    countFeat(world, accountId, arenaId ?? FIRST_ARENA, race.winner_id === player.id);
    if (arenaId) countPlayed(player);
    else finishTraining(world, accountId);
  };
  const id = createId(world, arenaId ? 'battle' : 'training');
  const race = createRace(id, [own, rival], settle, raceConfigOf(world));
  // The deadline and the rival's run are both timed from `from`, so they keep their distance
  // whatever the clock says by now.
  const battle: Battle = { race, endsAt: from + BATTLE, isAcknowledged: false, stake };
  letRivalRun(world, race, rival, from);
  // Planned for each battle and not withdrawn when both runs come in early, so endRace has to cope
  // with a race that is already over.
  plan(world, battle.endsAt, () => endRace(race));
  battlesOf(world, accountId)[arenaId ? 'arena' : 'training'].push(battle);
  return battle;
}

/**
 * The arena's view spreads this one and adds the prize, so a field added here shows up in both
 * answers.
 */
function showTraining(world: World, accountId: string, battle: Battle, origin: string): ArenaTrainingBattle {
  const { race, endsAt } = battle;
  return {
    id: race.id,
    status: race.isOver ? 'completed' : 'ongoing',
    outcome: getOutcome(race, playerOf(world, accountId).id),
    autocomplete_at: inSeconds(endsAt),
    racer_profiles: showProfiles(race, origin),
    race_config: race.race_config,
  };
}

const showArenaBattle = (world: World, accountId: string, battle: Battle, origin: string): ArenaBattle => ({
  ...showTraining(world, accountId, battle, origin),
  ...getPrize(battle, playerOf(world, accountId).id),
});

function findBattle(world: World, accountId: string, kind: 'arena' | 'training', id: string): Battle {
  // Without this, a battle past its deadline could still read as ongoing.
  catchUp(world);
  // The two kinds are kept apart: a training battle's id isn't found among the arena battles.
  const battle = battlesOf(world, accountId)[kind].find(({ race }) => race.id === id);
  if (!battle) throw new Refusal(404, 'battle_not_found');
  return battle;
}

/**
 * May be repeated, since it only sets a flag; the prize was paid when the race ended.
 */
function acknowledge(battle: Battle): void {
  if (!battle.race.isOver) throw new Refusal(422, 'battle_ongoing');
  battle.isAcknowledged = true;
}

/** Takes the stake and the energy, and gives them back if no rival comes. */
function startSearch(world: World, accountId: string, arenaId: string, legsId: string): Search {
  const arena = arenasOf(world, accountId).find(({ id }) => id === arenaId);
  if (!arena) throw new Refusal(404, 'arena_not_found');
  if (!arena.access.granted) throw new Refusal(422, 'arena_locked');
  const legs = findLegs(world, accountId, legsId);
  const stake = arena.stake ?? 0;
  // Energy is checked before the coins are charged, but spent after. That way a refusal at either
  // point leaves both untouched; spending it first would cost energy whenever the charge fails.
  requireEnergy(legs);
  charge(playerOf(world, accountId), stake);
  spendEnergy(world, legs);

  const now = world.clock.now();
  // The plans below change this very object, and later requests read it, so it must not be
  // replaced by a copy.
  const ticket: ArenaTicket = {
    id: createId(world, 'ticket'),
    status: 'pending',
    expires_at: inSeconds(now + SEARCH),
    battle_id: null,
    arena_id: arenaId,
  };
  const search: Search = { ticket, state: 'open', stake, legs };
  battlesOf(world, accountId).searches.push(search);

  const { matchMs, battleMs } = rivals(world);
  // Asked when a plan comes due, not when it is made. Plans aren't withdrawn, so this is what
  // stops a cancelled search from being matched or from expiring.
  const isWaiting = () => search.state === 'open' && ticket.status === 'pending';
  if (matchMs !== null) {
    // Two steps: after matchMs the ticket is matched, and battleMs later the race starts. In
    // between battle_id is still null, and an exchange is refused with ticket_not_matched.
    plan(world, now + matchMs, () => {
      if (!isWaiting()) return;
      ticket.status = 'matched';
      // Needs no second check, because a matched ticket can neither be cancelled nor expire.
      plan(world, now + matchMs + battleMs, (from) => {
        search.battle = startBattle(world, accountId, { legs, stake, arenaId, from });
        ticket.battle_id = search.battle.race.id;
      });
    });
  }
  plan(world, now + SEARCH, () => {
    // A cancelled search has had its stake back already, and a matched one has it in play; without
    // this check either would be paid again.
    if (!isWaiting()) return;
    ticket.status = 'expired';
    giveBack(world, accountId, search);
  });
  return search;
}

/**
 * Adds without looking, so it must run at most once per search. Its callers see to that: one acts
 * only on a waiting search, the other marks the search as cancelled first.
 */
function giveBack(world: World, accountId: string, { stake, legs }: Search): void {
  playerOf(world, accountId).battle_coins += stake;
  giveEnergy(legs);
}

/** Finds one that is gone, too, for those who ask once more. */
function findSearch(world: World, accountId: string, id: string): Search {
  catchUp(world);
  const search = battlesOf(world, accountId).searches.find(({ ticket }) => ticket.id === id);
  if (!search) throw new Refusal(404, 'ticket_not_found');
  return search;
}

/**
 * An expired ticket stays listed until it is acknowledged, a matched one until it is exchanged or
 * its race is over.
 */
const isOpen = ({ state, battle }: Search) => state === 'open' && !battle?.race.isOver;

const tickets = [
  forUser('GET arena_tickets', ({ world, user }) => {
    catchUp(world);
    return battlesOf(world, user.account_id)
      .searches.filter(isOpen)
      .map(({ ticket }) => ticket);
  }),

  forUser('POST arenas/:id/tickets', ({ world, user, parts, body }) => {
    const { ticket } = fields<{ ticket: unknown }>(body, 'ticket');
    const { legs_id } = fields<{ legs_id: string }>(ticket, 'legs_id');
    return startSearch(world, user.account_id, parts.id, legs_id).ticket;
  }),

  forUser('GET arena_tickets/:id', ({ world, user, parts }) => {
    const { ticket, state } = findSearch(world, user.account_id, parts.id);
    // findSearch still finds these, but to a reader they no longer exist. Exchanged tickets are
    // still shown.
    if (state === 'cancelled' || state === 'acknowledged') throw new Refusal(404, 'ticket_not_found');
    return ticket;
  }),

  forUser('DELETE arena_tickets/:id', ({ world, user, parts }) => {
    const search = findSearch(world, user.account_id, parts.id);
    // A cancelled ticket keeps the status 'pending', so without this line a repeated request would
    // pass the next check and return the stake again.
    if (search.state === 'cancelled') return;
    // The code names the status, such as ticket_matched. A matched search is bound to its battle,
    // and an expired one has returned its stake.
    if (search.ticket.status !== 'pending') throw new Refusal(422, `ticket_${search.ticket.status}`);
    search.state = 'cancelled';
    giveBack(world, user.account_id, search);
  }),

  forUser('POST arena_tickets/:id/acknowledged', ({ world, user, parts }) => {
    const search = findSearch(world, user.account_id, parts.id);
    if (search.ticket.status !== 'expired') throw new Refusal(422, 'ticket_not_expired');
    // The stake came back when the ticket expired; this only takes it off the list.
    search.state = 'acknowledged';
  }),

  forUser('POST arena_tickets/:id/exchanged', ({ world, user, parts }) => {
    const search = findSearch(world, user.account_id, parts.id);
    // A match alone isn't enough: the battle exists only once the race has started.
    if (!search.battle) throw new Refusal(422, 'ticket_not_matched');
    if (search.battle.race.isOver) throw new Refusal(404, 'ticket_not_found');
    // Takes the ticket off the list, while a repeated exchange still works until the race is over.
    search.state = 'exchanged';
    return { score_submission_token: getSubmissionToken(search.battle) };
  }),
];

/**
 * Made from the race's id, so nothing has to be stored and each exchange gives the same token. The
 * handlers above may use it because they run after the module has loaded.
 */
const getSubmissionToken = ({ race }: Battle) => `run-of-${race.id}`;

const arenaBattles = [
  forUser('GET arena_battles', ({ world, user, origin }) => {
    catchUp(world);
    return battlesOf(world, user.account_id)
      .arena.filter(({ isAcknowledged }) => !isAcknowledged)
      .map((battle) => showArenaBattle(world, user.account_id, battle, origin));
  }),

  forUser('GET arena_battles/:id', ({ world, user, parts, origin }) =>
    showArenaBattle(world, user.account_id, findBattle(world, user.account_id, 'arena', parts.id), origin),
  ),

  forUser('POST arena_battles/:id/scores', ({ world, user, parts, body }) => {
    const battle = findBattle(world, user.account_id, 'arena', parts.id);
    const { score, submission_token } = fields<{ score: unknown; submission_token: string }>(
      body,
      'score',
      'submission_token',
    );
    // Has to come before submitScore, so that a wrong token leaves the race unchanged.
    if (submission_token !== getSubmissionToken(battle)) throw new Refusal(403, 'wrong_submission_token');
    submitScore(battle.race, playerOf(world, user.account_id).id, score);
  }),

  forUser('POST arena_battles/:id/acknowledged', ({ world, user, parts }) =>
    acknowledge(findBattle(world, user.account_id, 'arena', parts.id)),
  ),
];

const trainingBattles = [
  forUser('GET onboarding/arena_training_battles', ({ world, user, origin }) => {
    catchUp(world);
    return battlesOf(world, user.account_id)
      .training.filter(({ isAcknowledged }) => !isAcknowledged)
      .map((battle) => showTraining(world, user.account_id, battle, origin));
  }),

  forUser('POST onboarding/arena_training_battles', ({ world, user, body, origin }) => {
    const { arena_training_battle } = fields<{ arena_training_battle: unknown }>(
      body,
      'arena_training_battle',
    );
    const { legs_id } = fields<{ legs_id: string }>(arena_training_battle, 'legs_id');
    const legs = findLegs(world, user.account_id, legs_id);
    // Training costs energy but no coins, and starts at once, without a ticket or a wait for a
    // rival.
    spendEnergy(world, legs);
    const battle = startBattle(world, user.account_id, { legs, stake: 0, from: world.clock.now() });
    return showTraining(world, user.account_id, battle, origin);
  }),

  forUser('GET onboarding/arena_training_battles/:id', ({ world, user, parts, origin }) =>
    showTraining(world, user.account_id, findBattle(world, user.account_id, 'training', parts.id), origin),
  ),

  forUser('POST onboarding/arena_training_battles/:id/scores', ({ world, user, parts, body }) => {
    const { race } = findBattle(world, user.account_id, 'training', parts.id);
    submitScore(race, playerOf(world, user.account_id).id, fields<{ score: unknown }>(body, 'score').score);
  }),

  forUser('POST onboarding/arena_training_battles/:id/acknowledged', ({ world, user, parts }) =>
    acknowledge(findBattle(world, user.account_id, 'training', parts.id)),
  ),
];

export const battleEndpoints = [
  forUser('GET config', () => configs),
  forUser('GET arenas', ({ world, user }) => arenasOf(world, user.account_id)),
  ...tickets,
  ...arenaBattles,
  ...trainingBattles,
];

interface Points {
  /** Who has run already, and with how many points. */
  own?: number;
  rival?: number;
}

/** An open battle, without a search and without a cost. */
function openBattle(world: World, accountId: string, arenaId: string | undefined, body: unknown): string {
  // 50 is also the stake of arena-novice, the arena the control entry below uses.
  const { stake = 50, own, rival } = fields<Points & { stake?: number }>(body);
  const [legs] = legsOf(world, accountId);
  if (!legs) throw new Refusal(404, 'legs_not_found');
  // No stake is charged here, so a victory at the default of 50 adds the full payout of 90.
  // Training is held to 0 whatever the request says.
  const { race } = startBattle(world, accountId, {
    legs,
    stake: arenaId ? stake : 0,
    arenaId,
    from: world.clock.now(),
  });
  // The index matches the order in which startBattle lines up the profiles: 0 is the player, 1 the
  // rival.
  [own, rival].forEach((points, index) => {
    // Only undefined means that a side hasn't run; 0 points count as a run.
    if (points === undefined) return;
    const taps = { good_taps: 9, perfect_taps: 30, missed_taps: 6 };
    submitScore(race, race.racer_profiles[index]!.player_id, { good: 0, perfect: points, ...taps });
  });
  return race.id;
}

/**
 * Battles opened here belong to arena-novice, so three of them with `own` points open
 * arena-challenger once they are over.
 */
export const battleControl = [
  rivalsControl,
  raceConfigControl,

  steer(
    'PATCH arenas/:account',
    'how often a player has played or won, by arena id: {played?: {"arena-novice": 3}, won?}',
    ({ world, parts, body }) => {
      // Merged by arena: ids that aren't named keep their counts, and the times of victories stay
      // as they are.
      const feats = featsOf(world, parts.account);
      const { played, won } = fields<Partial<typeof feats>>(body);
      Object.assign(feats.played, played);
      Object.assign(feats.won, won);
    },
  ),

  steer(
    'POST arena_tickets/:account',
    "an open search for a rival, which costs nothing: {arena_id?, legs_id?}; 'PATCH rivals' says who comes",
    ({ world, parts, body }) => {
      const { arena_id = FIRST_ARENA, legs_id } = fields<{ arena_id?: string; legs_id?: string }>(body);
      const [first] = legsOf(world, parts.account);
      // The same path as the wallet's own search, so a locked arena is refused here as well. The
      // default arena has a stake of 0.
      return startSearch(world, parts.account, arena_id, legs_id ?? first!.id).ticket;
    },
  ),

  steer(
    'POST arena_battles/:account',
    'an open arena battle, without a search: {stake?, own?, rival?}; whose points are given has run',
    ({ world, parts, body }) => ({ id: openBattle(world, parts.account, 'arena-novice', body) }),
  ),

  steer(
    'POST training_battles/:account',
    'an open training battle: {own?, rival?}; whose points are given has run',
    ({ world, parts, body }) => ({ id: openBattle(world, parts.account, undefined, body) }),
  ),
];
