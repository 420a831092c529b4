/*
 * Turns a finished battle of any mode into one summary: both sides, the outcome from the player's
 * view and the coins. The mode picks a loader, which reads the battle from the server, converts it
 * to the common shape and adds the prize figures its mode has. Arena, training and friends battles
 * are read again and again until settled or given up; a demo battle is settled by sending the
 * score of the run held in the store. Failures reach the caller as rejections. `SummaryReading`
 * starts such a load at once and keeps its result.
 */
import type { WalletStore } from 'src/shared/store/hooks';
import { sleep } from 'src/utils/sleep';
import { ArenaBattleOutcome, ArenaBattleStatus, BattleMode, BattleOutcome, ChallengeState } from './enums';
import {
  getArenaBattle,
  getArenaTrainingBattle,
  getChallenge,
  getPlayer,
  submitDemoBattleScore,
} from './heroRequests';
import { getPlayer as getKnownPlayer, getNftGameResult } from './nftGameSelectors';
import type {
  ArenaTrainingBattle,
  Challenge,
  DemoBattle,
  Legs,
  Payout,
  RacerProfile,
  RacerScore,
} from './records';

/** One of the two in a finished battle. */
export interface BattleSide {
  player: { username: string; first_name: string; avatar_url?: string | null };
  nft: Pick<Legs, 'id' | 'level' | 'url' | 'number' | 'title' | 'rarity' | 'step_boost'>;
  /** Who never ran has no points, and was not in time. */
  score: RacerScore;
}

/** A battle of any kind, as the player sees it. */
export interface Battle {
  id: string;
  outcome: BattleOutcome;
  player?: BattleSide;
  opponent?: BattleSide;
}

/** How a battle has ended. All amounts are battle coins. */
export interface BattleSummary {
  battle: Battle;
  /** The stakes of both sides: 0 where nothing was at stake. */
  totalPrize: number;
  /** What the player gets, after the fee. */
  personalPrize?: number;
  fee?: number;
  feePercent?: number;
  /** Still to be claimed. */
  payout?: Payout;
}

/**
 * One object shared by every side without a score, so it must not be changed in place.
 */
const NO_SCORE: RacerScore = {
  total: 0,
  good: 0,
  perfect: 0,
  good_taps: 0,
  perfect_taps: 0,
  missed_taps: 0,
  submitted_in_time: false,
};

/**
 * A missing profile stays undefined, so a battle that nobody has joined yet simply has no
 * opponent.
 */
const toSide = (profile: RacerProfile | undefined): BattleSide | undefined =>
  profile && {
    player: {
      username: profile.player_username,
      first_name: profile.player_first_name,
      avatar_url: profile.player_avatar_url,
    },
    nft: {
      id: profile.legs_id,
      level: profile.legs_level,
      url: profile.legs_media_url,
      number: profile.legs_number,
      title: profile.legs_title,
      rarity: profile.legs_rarity,
      step_boost: profile.legs_step_boost,
    },
    score: profile.score ?? NO_SCORE,
  };

/**
 * The sides are told apart by player id alone, not by their order in the list: the opponent is the
 * first profile with another id.
 */
function toBattle(
  { id, racer_profiles }: { id: string; racer_profiles: RacerProfile[] },
  outcome: BattleOutcome,
  playerId: string,
): Battle {
  const isOwn = ({ player_id }: RacerProfile) => player_id === playerId;
  return {
    id,
    outcome,
    player: toSide(racer_profiles.find(isOwn)),
    opponent: toSide(racer_profiles.find((profile) => !isOwn(profile))),
  };
}

/**
 * Only the pending outcome needs translating. The other three have the same strings in both enums
 * and pass straight through.
 */
export const convertArenaBattleToBattle = (battle: ArenaTrainingBattle, playerId: string): Battle =>
  toBattle(
    battle,
    battle.outcome === ArenaBattleOutcome.PENDING ? BattleOutcome.ONGOING : battle.outcome,
    playerId,
  );

/**
 * Without a winner this says draw, even for a challenge that is still running. Check the state
 * before trusting the outcome, as `loadChallenge` does.
 */
export function convertChallengeToBattle(challenge: Challenge, playerId: string): Battle {
  const { winner_id } = challenge;
  const decided = winner_id === playerId ? BattleOutcome.VICTORY : BattleOutcome.DEFEAT;
  return toBattle(challenge, winner_id ? decided : BattleOutcome.DRAW, playerId);
}

export const convertDemoBattleToBattle = (battle: DemoBattle, playerId: string): Battle =>
  toBattle(battle, battle.outcome, playerId);

// In milliseconds.
const PAUSE = 1000;
const PATIENCE = 120_000;

interface Question {
  store: WalletStore;
  battleId: string;
  mode: BattleMode;
  /**
   * Asked after each unsettled answer. Once it gives false, the wait ends with an error after at
   * most one more read.
   */
  isWanted: () => boolean;
}

/** Asks until the server has settled the battle. */
async function waitUntil<Answer>(
  read: () => Promise<Answer>,
  isSettled: (answer: Answer) => boolean,
  { isWanted }: Question,
): Promise<Answer> {
  const end = Date.now() + PATIENCE;
  for (;;) {
    const answer = await read();
    // Tested before the limits below, so a settled answer counts even if it comes late or nobody
    // waits any more. A read that fails is not repeated: its error ends the wait.
    if (isSettled(answer)) return answer;
    if (!isWanted() || Date.now() >= end) throw new Error('The battle is not settled');
    await sleep(PAUSE);
  }
}

const getPlayerId = ({ getState }: WalletStore) => getKnownPlayer(getState())?.id ?? '';
/**
 * Both must hold, since a completed battle whose outcome is still pending has no result to show.
 */
const isSettled = ({ status, outcome }: ArenaTrainingBattle) =>
  status === ArenaBattleStatus.COMPLETED && outcome !== ArenaBattleOutcome.PENDING;

async function loadArenaBattle(question: Question): Promise<BattleSummary> {
  const { store, battleId: id } = question;
  const read = () => store.dispatch(getArenaBattle({ id })).unwrap();
  const settled = await waitUntil(read, isSettled, question);
  const battle = convertArenaBattleToBattle(settled, getPlayerId(store));
  const summary = { battle, totalPrize: settled.gross_prize };
  const { payout: personalPrize, fee, fee_percent } = settled;
  // The server's own figures are used here, not `getFee`. A win shows the payout and the fee, a
  // draw the payout alone, and a defeat just the total.
  if (battle.outcome === BattleOutcome.VICTORY)
    return { ...summary, personalPrize, fee, feePercent: Number(fee_percent) };
  return battle.outcome === BattleOutcome.DRAW ? { ...summary, personalPrize } : summary;
}

async function loadTrainingBattle(question: Question): Promise<BattleSummary> {
  const { store, battleId: id } = question;
  const read = () => store.dispatch(getArenaTrainingBattle({ id })).unwrap();
  const settled = await waitUntil(read, isSettled, question);
  return { battle: convertArenaBattleToBattle(settled, getPlayerId(store)), totalPrize: 0 };
}

/** Its score is sent only now. */
async function loadDemoBattle({ store, battleId }: Question): Promise<BattleSummary> {
  // The points come from the last run in the store, so this must be called before that result is
  // replaced or cleared.
  const result = getNftGameResult(store.getState());
  if (!result) throw new Error('There was no run');
  const gameplayScores = {
    good: result.scoreGood,
    perfect: result.scorePerfect,
    good_taps: result.tapsGood,
    perfect_taps: result.tapsPerfect,
    missed_taps: result.tapsMiss,
  };
  const demo = await store.dispatch(submitDemoBattleScore({ battleId, gameplayScores })).unwrap();
  if (demo.outcome === BattleOutcome.ONGOING) throw new Error('The battle is not settled');
  // The player is read again after the score is sent, and before the summary is given. If this
  // read fails, so does the whole summary.
  await store.dispatch(getPlayer()).unwrap();
  return { battle: convertDemoBattleToBattle(demo, getPlayerId(store)), totalPrize: 0 };
}

/** What is kept of a friends battle's prize: whole coins. */
export const getFee = (prize: number, percent: number): number => Math.round((prize * percent) / 100);

async function loadChallenge(question: Question): Promise<BattleSummary> {
  const { store, battleId: challengeId } = question;
  const playerId = getPlayerId(store);
  // The prize or refund comes some time after the end. Without it there would be nothing to claim.
  const isPaid = (challenge: Challenge) =>
    challenge.state !== ChallengeState.completed ||
    challenge.stake === 0 ||
    convertChallengeToBattle(challenge, playerId).outcome === BattleOutcome.DEFEAT ||
    Boolean(challenge.payout);
  const read = () => store.dispatch(getChallenge({ challengeId })).unwrap();
  const challenge = await waitUntil(read, isPaid, question);
  // `isPaid` lets every state but completed through at once, so a challenge that is still open or
  // was cancelled fails here instead of being asked for until time runs out.
  if (challenge.state !== ChallengeState.completed) throw new Error('The battle is not over');

  const battle = convertChallengeToBattle(challenge, playerId);
  const payout = challenge.payout ?? undefined;
  const totalPrize = 2 * challenge.stake;
  const summary = { battle, totalPrize, payout };
  if (battle.outcome === BattleOutcome.DRAW) return { ...summary, personalPrize: challenge.stake };
  if (battle.outcome !== BattleOutcome.VICTORY) return summary;
  // The percentage is known only from the payout. If it is missing or 0, the winner gets the full
  // prize and no fee is shown.
  const feePercent = payout?.applied_fee_percent;
  if (!feePercent) return { ...summary, personalPrize: totalPrize };
  const fee = getFee(totalPrize, feePercent);
  // With a stake of 25 and 5 percent, the total is 50, the fee 2.5 rounded to 3, and the winner
  // gets 47. Subtracting the rounded fee keeps both parts adding up to the total.
  return { ...summary, personalPrize: totalPrize - fee, fee, feePercent };
}

const loaders = {
  [BattleMode.ARENA]: loadArenaBattle,
  [BattleMode.ARENA_TRAINING]: loadTrainingBattle,
  [BattleMode.FRIENDS_CREATE]: loadChallenge,
  [BattleMode.FRIENDS_ACCEPT]: loadChallenge,
  [BattleMode.DEMO]: loadDemoBattle,
};

/** How a battle has ended. Waits while the rival still runs. */
export const loadBattleSummary = (question: Question): Promise<BattleSummary> =>
  loaders[question.mode](question);

/** The reading of a summary. It may begin before the summary's screen opens. */
export class SummaryReading {
  /**
   * Set just before `end` resolves. It stays undefined if the load fails.
   */
  summary?: BattleSummary;
  /** Whether anybody still waits for the answer. */
  isWanted = true;
  /**
   * Rejects when the load fails, so whoever holds the reading has to handle that.
   */
  readonly end: Promise<void>;

  constructor({ store, battleId, mode }: Pick<Question, 'store' | 'battleId' | 'mode'>) {
    // A function rather than a copied value: setting the field to false later still reaches a wait
    // that is under way.
    const question = { store, battleId, mode, isWanted: () => this.isWanted };
    this.end = loadBattleSummary(question).then((summary) => void (this.summary = summary));
  }
}
