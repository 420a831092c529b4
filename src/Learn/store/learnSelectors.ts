/*
 * Reads the `learn` branch of the root state, which the slice fills from the answers of the
 * requests. `getLessons` here is a selector: the requests have a thunk of the same name, and the
 * store's index passes on only this one. Selectors that depend on an id take it first and return
 * the function that reads the state.
 */
import type { RootState } from 'src/App/store/rootReducer';
import { isSameId, type Id } from 'src/utils/ids';

export const getLessons = (state: RootState) => state.learn.lessons;
export const getLessonsCursor = (state: RootState) => state.learn.lessonsCursor;
export const getAvailableLessonsCount = (state: RootState) => state.learn.availableLessonsCount;
export const getSelectedLesson = (state: RootState) => state.learn.selectedLesson;
/**
 * `selectedLesson` is searched too, as a lesson opened by its id may stand on no loaded page of
 * the list. It may be undefined, hence the optional chaining. `answerToQuiz` throws when nothing
 * is found.
 */
export const getLessonOfQuiz =
  (quizId: Id) =>
  ({ learn: { selectedLesson, lessons } }: RootState) =>
    [selectedLesson, ...lessons].find((lesson) => isSameId(lesson?.quiz?.id, quizId));
export const getStartedLessons = (state: RootState) => state.learn.startedLessons;
export const getFinishedLessons = (state: RootState) => state.learn.finishedLessons;
export const getReadPages = (state: RootState) => state.learn.readPages;
export const getQuestContainers = (state: RootState) => state.learn.questContainers;
export const getQuestsCursor = (state: RootState) => state.learn.questsCursor;
export const getAvailableQuestsCount = (state: RootState) => state.learn.availableQuestsCount;
export const getSelectedQuestContainer = (state: RootState) => state.learn.selectedQuestContainer;
export const getSelectedQuestContainerHints = (state: RootState) => state.learn.selectedQuestContainerHints;
export const getIsLoadedHints = (state: RootState) => state.learn.isLoadedHints;
/**
 * `claims` is absent at first and isn't persisted, so after a restart this is undefined for a
 * reward whose claim was under way.
 */
export const getClaimStage = (rewardId: Id) => (state: RootState) => state.learn.claims?.[rewardId];
