import { buildSettings } from 'platform/buildSettings';
import type { Membership, Pool } from './records';

const getLeastPlayers = () => (buildSettings.isInternal ? 2 : 10);
const ROUND_ENDS = ['passed', 'failed', 'expired'];

const secondsTill = (moment: number) => Math.trunc((moment * 1000 - Date.now()) / 1000);

/** Negative once the time has passed. */
export const secondsTillStart = (pool?: Pool) => pool && secondsTill(pool.quiz.opens_at);
export const secondsTillEnd = (pool?: Pool) => pool && secondsTill(pool.quiz.closes_at);

/** Where the pool and the user in it stand at this moment. */
export function getTriviaStatus(
  pool: Pool | undefined,
  membership: Membership | undefined,
  canJoinLate: boolean,
  /** The user's fee is paid, or may be. */
  isFeeSent = false,
) {
  const size = pool?.size ?? 0;
  const quizState = membership?.quiz_progress?.state ?? undefined;
  const isGameStarted = (secondsTillStart(pool) ?? 0) <= 0;
  const isGameEnded = (secondsTillEnd(pool) ?? 0) <= 0;
  const isAbleToStart = quizState === undefined || quizState === 'pending';
  const isWinner = quizState === 'passed';
  const isPending = membership?.state === 'pending';
  const isJoinedToGame = membership?.state === 'joined';
  const isAbleToJoin = !membership || isPending;
  const canAskToJoin = canJoinLate || (!isGameStarted && isAbleToJoin);
  // The server may see a fee only after the pool has opened, or is full.
  const isConfirming = isPending && isFeeSent;
  const isLeftOut =
    !isJoinedToGame && !canAskToJoin && !isConfirming && !ROUND_ENDS.includes(quizState ?? '');

  return {
    quizState,
    isGameStarted,
    isGameEnded,
    isAbleToStart,
    isWinner,
    isLooser: quizState === 'failed',
    isPrizeAvailable: isWinner && pool?.quiz.state === 'prize_available',
    gotPrize: membership?.state === 'got_prize' || membership?.state === 'awaiting_prize',
    isAbleToJoin,
    canAskToJoin,
    isJoinedToGame,
    isPending,
    isJoinedNotStarted: isJoinedToGame && !isGameStarted,
    // Whoever has collected a prize had a place.
    isFullRound: size >= (pool?.max_pool_size ?? 0) && isAbleToJoin && !isConfirming,
    notEnoughPlayers: size < getLeastPlayers(),
    isChanceMissed: isLeftOut || (isAbleToStart && isGameEnded),
  };
}
