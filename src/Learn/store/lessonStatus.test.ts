/*
 * Checks in two tables how a lesson's status and its remaining attempts follow from its record.
 * Each row builds a lesson from a number of questions and the states of its attempts, oldest
 * first, and passes it to the function under test.
 */
import { attemptsForLesson, getStatusOf } from './lessonStatus';
import type { Attempt, Lesson } from './records';

/**
 * The reward state and the time are fixed, as neither tested function reads them.
 */
const take = (state: Attempt['state']): Attempt => ({
  state,
  reward_state: 'awaiting_answers',
  created_at: 1,
});

/**
 * No questions means no quiz at all. The latest attempt is the last state given, and undefined
 * where none is.
 */
function lesson(questions: number, ...states: Attempt['state'][]): Lesson {
  const attempts = states.map(take);
  return {
    id: 7,
    title: '',
    image_url: '',
    reading_eta_min: 1,
    pages: [],
    quiz:
      questions > 0
        ? { id: 1, questions: Array.from({ length: questions }, (_, id) => ({ id, text: '', answers: [] })) }
        : undefined,
    attempts,
    quiz_latest_attempt: attempts.at(-1),
  };
}

// The lesson's id is the number 7 while the lists hold the string '7', so these rows also need ids
// to be compared across types.
it.each([
  ['new', lesson(2), [], [], 'active'],
  ['begun', lesson(2), [], ['7'], 'in_progress'],
  ['read, its quiz ahead', lesson(2), ['7'], ['7'], 'in_progress'],
  ['failed on another phone', lesson(2, 'failed', 'failed'), [], [], 'in_progress'],
  ['passed on another phone', lesson(2, 'failed', 'passed'), [], [], 'completed'],
  ['without a quiz, begun', lesson(0), [], ['7'], 'in_progress'],
  ['without a quiz, read', lesson(0), ['7'], ['7'], 'completed'],
] as const)('a lesson that is %s', (_, record, finished, started, status) => {
  expect(getStatusOf(record, finished, started)).toBe(status);
});

// With 3 questions and 1 additional attempt the maximum is 4. Two used leave 2; a fourth that is
// still open counts as 1 left; six used give 4 - 6, which is raised to 0.
it.each([
  [lesson(0), 0],
  [lesson(3), 4],
  [lesson(3, 'failed', 'failed'), 2],
  // The last one is under way.
  [lesson(3, 'failed', 'failed', 'failed', 'open'), 1],
  [lesson(3, 'failed', 'failed', 'failed', 'failed'), 0],
  [lesson(3, 'failed', 'failed', 'failed', 'failed', 'failed', 'failed'), 0],
])('leaves attempts that can earn', (record, left) => {
  expect(attemptsForLesson(record, 1).left).toBe(left);
});
