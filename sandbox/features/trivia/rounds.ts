/*
 * Runs a trivia pool for each world, from joining to the prize. A player asks to join, pays the
 * fee with the memo given, starts the round and answers question by question; a right last answer
 * sets wonAt, and the prize becomes available a little later. Nothing runs on a timer: roundOf
 * opens the next round, and placeOf confirms payments and expires answers, when a request comes
 * in. So reach the pool through pools and a user's current standing through placeOf, not through
 * stored values.
 */
import type { GivenAnswer, Membership, Pool, QuizProgress } from '../../../src/Trivia/store/records';
import type { AnsweredQuestion, PoolData, StartedRound } from '../../../src/Trivia/store/triviaApi';
import type { AccountRecord } from '../../../src/shared/api/appApi';
import { rozivToken } from '../../chain/contracts/rozivToken';
import { rozivAmount, wholeRoziv } from '../../chain/holdings';
import { sendAs, serviceAccounts } from '../../chain/serviceAccounts';
import { transfersTo } from '../../chain/transfers';
import { ftTransfer } from '../../relayer/operations';
import { fields, Refusal } from '../../server/endpoint';
import { daysFromNow, HOUR, inSeconds, SECOND } from '../../world/time';
import { worldState, type World } from '../../world/World';
import { entries, TOPIC } from './questions';

export const POOL_ID = 12;

/** What banners, explanations and slow networks take, beside the time to answer. */
const PAUSES = 15_000;
/** How long after a won round its prize comes. */
const PRIZE_AFTER = 20_000;
/** How long after a round's end the next one opens. */
const BREAK = HOUR;

/**
 * The sums fit together: each member leaves 10 - 1 = 9 in the bank, 348 * 9 = 3132, and 3132
 * shared by 12 winners is 261. The opening lies 0.1 days in the past, so a new round can be played
 * at once.
 */
const createPool = (world: World): Pool => ({
  id: POOL_ID,
  size: 348,
  max_pool_size: 500,
  winners_size: 12,
  last_joined_users: [],
  join_fee: wholeRoziv('10'),
  service_fee: wholeRoziv('1'),
  prize_bank: wholeRoziv('3132'),
  quiz: {
    state: 'scheduled',
    opens_at: daysFromNow(world, -0.1),
    closes_at: daysFromNow(world, 0.9),
    topic: TOPIC,
    questions_size: entries.length,
    sec_for_answer: 15,
    sec_for_info: 5,
    prize: wholeRoziv('261'),
  },
});

interface Place {
  membership?: Membership | null;
  /** Until when the next answer counts, in milliseconds since the epoch. */
  answerBy?: number;
  /**
   * In milliseconds. Set by judge after the last right answer, cleared by leavePool.
   */
  wonAt?: number;
}

const rounds = worldState((world) => ({
  number: 1,
  pool: createPool(world),
  places: new Map<string, Place>(),
}));

/** The pool's current round. Places are for one round only, but a prize waits until it is collected. */
function roundOf(world: World) {
  const round = rounds(world);
  const { number, pool, places } = round;
  // closes_at is in seconds, the clock in milliseconds. However long nobody asks, the number goes
  // up by one only, at the first request after the break.
  if (world.clock.now() < pool.quiz.closes_at * SECOND + BREAK) return round;
  const winners = [...places].filter(([, { wonAt, membership }]) => wonAt && membership?.state === 'joined');
  // Assigning into the stored object makes the new round the one that later calls get. Winners who
  // haven't collected are still 'joined', while payPrize has set the others to 'got_prize', so
  // those drop out.
  return Object.assign(round, { number: number + 1, pool: createPool(world), places: new Map(winners) });
}

export const pools = (world: World): Pool => roundOf(world).pool;

export function places(world: World, accountId: string): Place {
  const known = roundOf(world).places;
  const place = known.get(accountId) ?? {};
  known.set(accountId, place);
  return place;
}

interface Player {
  world: World;
  user: AccountRecord;
}

/**
 * With the round's number in it, a fee paid for an earlier round doesn't count for this one.
 */
const getMemo = ({ world, user }: Player) => `trivia:${POOL_ID}:${roundOf(world).number}:${user.account_id}`;

/** The user's place as it stands now: paid, or out of time. */
function placeOf(player: Player): Place {
  const { world, user } = player;
  const place = places(world, user.account_id);
  const { membership, answerBy } = place;
  if (membership?.state === 'pending') {
    const { amount, receiver_account_id: receiver } = getJoinAction(player);
    const hasPaid = transfersTo(world, receiver).some(
      (paid) =>
        paid.symbol === 'ROZIV' && paid.memo === getMemo(player) && paid.amount >= BigInt(amount.roziv),
    );
    if (hasPaid) {
      // From here on the state isn't 'pending', so the next call doesn't count the same fee again.
      // The bank grows by 10 - 1 = 9, from 3132 to 3141.
      place.membership = { state: 'joined' };
      const pool = pools(world);
      pool.size += 1;
      const { prize_bank, join_fee, service_fee } = pool;
      pool.prize_bank = rozivAmount(
        BigInt(prize_bank.roziv) + BigInt(join_fee.roziv) - BigInt(service_fee.roziv),
      );
    }
  }
  // Without a deadline, as when a control request has set the membership of a new place, Infinity
  // keeps the round from expiring.
  if (membership?.quiz_progress?.state === 'playing' && world.clock.now() > (answerBy ?? Infinity)) {
    membership.quiz_progress.state = 'expired';
  }
  return place;
}

const getJoinAction = (player: Player) => ({
  amount: pools(player.world).join_fee,
  receiver_account_id: serviceAccounts.trivia,
  memo: getMemo(player),
});

export function readPool(player: Player): PoolData {
  const { membership, wonAt } = placeOf(player);
  // The clone lets the answer show this winner's own quiz state while the shared pool stays as it
  // is for the others.
  const pool = structuredClone(pools(player.world));
  if (wonAt !== undefined && player.world.clock.now() > wonAt + PRIZE_AFTER) {
    // Prizes are shared out once the round is over.
    Object.assign(pool.quiz, { state: 'prize_available', closes_at: inSeconds(wonAt + PRIZE_AFTER) });
  }
  return { pool, membership: membership ?? null };
}

export function askToJoin(player: Player): { membership: Membership } {
  const place = placeOf(player);
  if (place.membership && place.membership.state !== 'pending') throw new Refusal(422, 'already_joined');
  // A pending user who asks again gets the payment details once more; one who has left holds null
  // here and becomes pending again.
  place.membership ??= { state: 'pending' };
  return { membership: { ...place.membership, join_action: getJoinAction(player) } };
}

export function leavePool({ world, user }: Player): void {
  Object.assign(places(world, user.account_id), { membership: null, wonAt: undefined });
}

function setProgress(player: Player, progress: QuizProgress): Membership {
  const { world, user } = player;
  const place = places(world, user.account_id);
  // 15 s to answer and 15 s for pauses give 30 s from now, counted afresh for each question.
  place.answerBy = world.clock.now() + pools(world).quiz.sec_for_answer * 1000 + PAUSES;
  return (place.membership = { state: 'joined', quiz_progress: progress });
}

export function startRound(player: Player): StartedRound {
  const { membership } = placeOf(player);
  const { opens_at, closes_at } = pools(player.world).quiz;
  const now = player.world.clock.now() / 1000;
  // The answer to an earlier start may have been lost. The time to answer runs on.
  if (membership?.quiz_progress?.state === 'playing') {
    return { membership, question: entries[membership.quiz_progress.question_index ?? 0]!.question };
  }
  if (membership?.state !== 'joined') throw new Refusal(422, 'not_joined', 'Your place is not confirmed yet');
  if (now < opens_at || now > closes_at) throw new Refusal(422, 'pool_closed', 'The pool is closed');
  if (membership.quiz_progress) throw new Refusal(422, 'already_started', 'You have played this round');
  return {
    membership: setProgress(player, { state: 'playing', question_index: 0 }),
    question: entries[0]!.question,
  };
}

export function judge(player: Player, body: unknown): AnsweredQuestion {
  const { membership } = placeOf(player);
  // Without progress the index falls back to 0, so that entries[index] exists, and the undefined
  // state leads to 'not_asked' below.
  const { question_index: index = 0, state } = membership?.quiz_progress ?? {};
  if (state === 'expired') throw new Refusal(422, 'round_expired', 'Your time is over');
  const { question, info, rightId } = entries[index]!;
  const given = fields<GivenAnswer>(body, 'question_id', 'answer_id');
  // The id must be that of the open question, so a repeated answer to the one before is refused
  // and not judged against the next.
  if (state !== 'playing' || String(given.question_id) !== String(question.id)) {
    throw new Refusal(422, 'not_asked', 'This question is not open');
  }
  const explained = { previous_question_info: info };
  if (Number(given.answer_id) !== rightId) {
    return { ...explained, membership: setProgress(player, { state: 'failed', question_index: index }) };
  }
  const next = entries[index + 1];
  if (next) {
    const ahead = setProgress(player, { state: 'playing', question_index: index + 1 });
    return { ...explained, membership: ahead, next_question: next.question };
  }
  places(player.world, player.user.account_id).wonAt = player.world.clock.now();
  return { ...explained, membership: setProgress(player, { state: 'passed', question_index: index }) };
}

/** Pays a winner, once. */
export function payPrize(player: Player): { membership: Membership } {
  const { world, user } = player;
  const { membership } = placeOf(player);
  // Asked of readPool, because a win shows only in its clone and not in the stored quiz.
  if (readPool(player).pool.quiz.state !== 'prize_available') throw new Refusal(422, 'no_prize');
  if (membership?.state !== 'joined' || membership.quiz_progress?.state !== 'passed') {
    throw new Refusal(422, 'prize_taken', 'You have collected your prize');
  }
  const payment = ftTransfer({
    receiver_id: user.account_id,
    amount: pools(world).quiz.prize.roziv,
    memo: `trivia_prize:${POOL_ID}`,
  });
  sendAs(world.chain, serviceAccounts.trivia, rozivToken.accountId, [payment]);
  // Comes after the payment, so if sending throws, the prize can still be claimed. membership is
  // the stored object, so the change lasts and a second claim is refused.
  membership.state = 'got_prize';
  return { membership };
}
