/*
 * Joins the lessons held in the store with the paging of their list, for views that need both.
 */
import { useAppSelector } from 'src/shared/store/hooks';
import { getLessons as getLessonsPage } from '../store/learnRequests';
import { getLessons, getLessonsCursor } from '../store/learnSelectors';
import { usePaging } from './usePaging';

export const useLessons = () => ({
  lessons: useAppSelector(getLessons),
  ...usePaging(getLessonsPage, getLessonsCursor),
});
