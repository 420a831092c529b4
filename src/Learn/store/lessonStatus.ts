import { isSameId, type Id } from 'src/utils/ids';
import type { Tokens } from 'src/utils/decimal';
import type { Lesson } from './records';

export const LessonStatus = { ACTIVE: 'active', IN_PROGRESS: 'in_progress', COMPLETED: 'completed' } as const;
export type LessonStatus = (typeof LessonStatus)[keyof typeof LessonStatus];

const includesId = (ids: readonly Id[], id: Id) => ids.some((known) => isSameId(known, id));

/** A lesson with a quiz is completed only by passing that; one without, by reading it on this phone. */
export function getStatusOf(
  lesson: Pick<Lesson, 'id' | 'quiz' | 'attempts' | 'quiz_latest_attempt'>,
  finishedLessons: readonly Id[],
  startedLessons: readonly Id[],
): LessonStatus {
  const { id, quiz, attempts, quiz_latest_attempt: latest } = lesson;
  const isFinished = includesId(finishedLessons, id);
  if (quiz ? latest?.state === 'passed' : isFinished) return LessonStatus.COMPLETED;
  const isBegun = isFinished || includesId(startedLessons, id) || (Boolean(quiz) && attempts.length > 0);
  return isBegun ? LessonStatus.IN_PROGRESS : LessonStatus.ACTIVE;
}

/** How many attempts at the quiz can still earn its reward. */
export function attemptsForLesson(
  { quiz, attempts, quiz_latest_attempt: latest }: Pick<Lesson, 'quiz' | 'attempts' | 'quiz_latest_attempt'>,
  additional: number,
): { max: number; left: number } {
  if (!quiz) return { max: 0, left: 0 };
  const max = quiz.questions.length + additional;
  const used = attempts.length;
  const isLastUnderWay = used === max && latest?.state === 'open';
  return { max, left: isLastUnderWay ? 1 : Math.max(0, max - used) };
}

/** Whether all that the lesson had to pay is used up. */
export const isLessonUnavailable = ({ token_reward_info: info }: Pick<Lesson, 'token_reward_info'>) =>
  info?.sold_out === true;

export interface LessonReward {
  amount: Tokens | number;
  /** The token's name in lower case. */
  currency: string;
}

const ROZIV = 'roziv';

export function rewardOfLesson({
  token_reward_info: info,
  reward,
}: Pick<Lesson, 'token_reward_info' | 'reward'>): LessonReward | undefined {
  if (info) return { amount: info.amount_human, currency: info.currency };
  return reward ? { amount: reward.human, currency: ROZIV } : undefined;
}

export const isInRoziv = (reward: Pick<LessonReward, 'currency'> | undefined) => reward?.currency === ROZIV;
