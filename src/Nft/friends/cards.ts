import { getFee } from '../store/battleSummary';
import { ChallengeState } from '../store/enums';
import type { Challenge, ChallengeInvitation } from '../store/records';

/** How a battle stands in the log. */
export enum CardType {
  /** Nobody has played it in time. */
  EXPIRED,
  SEE_RESULTS,
  /** Its results were seen while the log was open. */
  COMPLETED,
  DELETED,
  PENDING,
  /** The user can still accept it. */
  INVITED,
  /** The user has accepted it, and it is not over. */
  ACCEPTED,
}

export type SeenResults = ReadonlySet<string>;

export function getCardTypeForChallenge({ id, state }: Challenge, seen: SeenResults): CardType {
  if (state === ChallengeState.completed) return seen.has(id) ? CardType.COMPLETED : CardType.SEE_RESULTS;
  if (state === ChallengeState.expired) return CardType.EXPIRED;
  return state === ChallengeState.cancelled ? CardType.DELETED : CardType.PENDING;
}

export function getCardTypeForInvitation(
  { status, challenge_id }: ChallengeInvitation,
  seen: SeenResults,
): CardType {
  if (status === 'completed') return seen.has(challenge_id) ? CardType.COMPLETED : CardType.SEE_RESULTS;
  if (status === 'active') return CardType.INVITED;
  return status === 'accepted' ? CardType.ACCEPTED : CardType.PENDING;
}

/** A battle that was left before its wager was set may come without one. */
export const getStake = ({ stake }: Partial<Pick<Challenge, 'stake'>>): number => stake ?? 0;

/** What a battle has brought the player, or taken. Absent until the player may know. */
export function getProfitForChallenge(
  challenge: Challenge | undefined,
  seen: SeenResults,
  playerId: string | undefined,
): number | undefined {
  if (!challenge) return undefined;
  const { id, state, winner_id, payout } = challenge;
  const stake = getStake(challenge);
  if (state === ChallengeState.expired || state === ChallengeState.cancelled) return stake;
  if (state !== ChallengeState.completed || !seen.has(id)) return undefined;
  if (!winner_id) return stake;
  if (winner_id !== playerId) return -stake;
  return 2 * stake - getFee(2 * stake, payout?.applied_fee_percent ?? 0);
}
