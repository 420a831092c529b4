import type { Lesson } from './records';

type CoolingLesson = Pick<Lesson, 'quiz' | 'quiz_latest_attempt'>;

/** Whole seconds; below 0 once the moment has passed. */
function secondsTillQuizUnlocking({ quiz, quiz_latest_attempt: latest }: CoolingLesson): number {
  if (!latest?.created_at) return 0;
  return Math.trunc(latest.created_at + (quiz?.cooldown_seconds ?? 0) - Date.now() / 1000);
}

/** The quiz can't be taken again yet. */
export const hasCooldownInLesson = (lesson: CoolingLesson, isCooldownEnabled: boolean) =>
  isCooldownEnabled && secondsTillQuizUnlocking(lesson) > 0;

export function timeTillQuizUnlocking(lesson: CoolingLesson): { minutes: number; seconds: number } {
  const left = secondsTillQuizUnlocking(lesson);
  return { minutes: Math.floor(left / 60), seconds: left % 60 };
}
