/*
 * Gathers the analytics events of lessons, quizzes, summaries and claims, in one group per prefix,
 * along with the parameters that describe a lesson.
 */
import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';
import type { Lesson } from './store/records';

export const learnEvent = createAnalyticsEvents('learn', {
  VIEWED: 'viewed',
  LESSON_CLICKED: 'lesson_clicked',
  ENDING_CLICKED: 'ending_button_clicked',
});

export const lessonEvent = createAnalyticsEvents('learn_lesson', {
  NEXT_CLICKED: 'next_clicked',
  BACK_CLICKED: 'back_clicked',
  COMPLETED: 'completed',
  RESTART: 'restart_clicked',
});

export const quizEvent = createAnalyticsEvents('learn_quiz', {
  STARTED: 'started',
  ANSWERED: 'question_answered',
  FAILED: 'failed',
  COMPLETED: 'completed',
});

export const successEvent = createAnalyticsEvents('learn_success_screen', { VIEWED: 'viewed' });

/**
 * The names can't be derived from the keys: `BACK_TO_EARN_CLICKED` stands for
 * `backtoearn_clicked`, without the inner underscores.
 */
export const summaryEvent = createAnalyticsEvents('learn_summary_screen', {
  BACK_TO_EARN_CLICKED: 'backtoearn_clicked',
  CLAIM_CLICKED: 'gotoclaim_clicked',
});

export const claimEvent = createAnalyticsEvents('learn_claim', {
  CLICKED: 'clicked',
  COMPLETED: 'completed',
  FAILED: 'failed',
});

/** Told of transactions that web apps ask for, too. */
export const oneClickConnectEvent = createAnalyticsEvents('learn_occ', {
  connection: 'connection',
  request_opened: 'request_opened',
  request_closed: 'request_closed',
  request_approved: 'request_approved',
  request_completed: 'request_completed',
  request_failed: 'request_failed',
});

/**
 * Needs only the id and title, so a partial lesson will do. The result is meant for spreading:
 * `SummaryView` adds the amount and currency to it for `CLAIM_CLICKED`.
 */
export const getLessonParams = ({ id, title }: Pick<Lesson, 'id' | 'title'>) => ({
  lesson_id: id,
  lesson_title: title,
});
