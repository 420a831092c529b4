/*
 * Reads the finished and the started lessons from the store and has `getStatusOf` judge the given
 * lesson by them, so the status follows when either changes.
 */
import { useAppSelector } from 'src/shared/store/hooks';
import { getFinishedLessons, getStartedLessons } from '../store/learnSelectors';
import { getStatusOf, type LessonStatus } from '../store/lessonStatus';
import type { Lesson } from '../store/records';

/** Nothing without a lesson. */
export function useLessonStatus(lesson: Lesson | undefined): LessonStatus | undefined {
  const finished = useAppSelector(getFinishedLessons);
  const started = useAppSelector(getStartedLessons);
  return lesson && getStatusOf(lesson, finished, started);
}
