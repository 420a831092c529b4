/*
 * Serves lessons, quizzes, reward claims and quests, and adds the contract and the relayer
 * operation that pay rewards out. Lessons come from the catalogue and are written for the user on
 * each request, so a passed quiz shows in the next answer. Both lists are cut into pages in the
 * same way. A control call can move the end of a quest that has been started.
 */
import { actions } from 'near-api-js';
import type { ListMeta } from '../../../src/Learn/store/records';
import { TERA } from '../../chain/contract';
import { transaction } from '../../relayer/operations';
import { Answer, fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import type { Feature } from '../../world/Feature';
import { announcedCourses, courses } from './catalogue';
import { checkAnswers, findCourse, isPassed, toLesson } from './lessons';
import { askForReward, partnerPayouts } from './partnerRewards';
import { listQuests, readHints, readQuest, runs, startQuest } from './quests';

const PAGE_SIZE = 3;

/**
 * Pages count from 1, and a missing or empty `page` means the first. With five items, page 1 holds
 * three and names "2" as next, since 3 < 5; page 2 holds the last two and gives null, since 6 is
 * not below 5. A page past the end is empty.
 */
function pageOf(items: unknown[], query: URLSearchParams, available: number): Answer {
  const page = Number(query.get('page') || 1);
  const meta: ListMeta = {
    total_available: available,
    next_page: page * PAGE_SIZE < items.length ? String(page + 1) : null,
  };
  return new Answer(items.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE), meta);
}

export const learn: Feature = {
  endpoints: [
    forUser('GET lessons.json', (request) => {
      const { world, user, query } = request;
      // Passed lessons stay in the list. They are left out of this count only, which goes into the
      // meta as total_available.
      const open = courses.filter((course) => !isPassed(world, user.account_id, course));
      return pageOf(
        courses.map((course) => toLesson(request, course)),
        query,
        open.length,
      );
    }),
    forUser('GET lessons/:id.json', (request) => toLesson(request, findCourse(request.parts.id))),
    forUser('POST lesson_quizzes/:quiz/attempts.json', (request) => {
      // Turns "quiz-41" into "41", the id of the course that the quiz belongs to.
      const course = findCourse(request.parts.quiz.replace('quiz-', ''));
      // Has to run before the lesson is written, so that the answer can show the outcome of this
      // attempt.
      checkAnswers(request, course, request.body);
      return toLesson(request, course);
    }),
    forUser('POST token_rewards/:id/claim', ({ world, user, parts }) =>
      askForReward(world, user, Number(parts.id)),
    ),

    forUser('GET quests.json', (request) => {
      const quests = listQuests(request);
      // Open are quests not yet started and those still active; others are listed but not counted.
      const open = quests.filter(({ progress }) => !progress || progress.state === 'active');
      return pageOf(quests, request.query, open.length);
    }),
    forUser('GET quests/:id.json', (request) => readQuest(request, request.parts.id)),
    forUser('POST quests/:id/accepted.json', (request) => startQuest(request, request.parts.id)),
    forUser('GET quests/:id/hints.json', (request) => readHints(request, request.parts.id)),
  ],
  control: [
    steer('PATCH quests/:id/:account', 'moves the end of a started quest', ({ world, parts, body }) => {
      const { endsInMs } = fields<{ endsInMs: number }>(body, 'endsInMs');
      // Runs are keyed by number, while a path part is text and would never match.
      const run = runs(world, parts.account).get(Number(parts.id));
      if (!run) throw new Refusal(404, 'quest_not_accepted');
      // Counted from the world's present moment, not from the old end, so zero or less ends the
      // quest at once.
      run.expiresAt = world.clock.now() + endsInMs;
    }),
  ],
  contracts: [partnerPayouts],
  operations: {
    // The payout is a call to the partner contract with the reward's id alone; the order names no
    // amount here.
    token_reward_claim_payment: ({ entity }) => [
      transaction(
        partnerPayouts.accountId,
        actions.functionCall('claim', { id: Number(entity.id) }, 100n * TERA, 0n),
      ),
    ],
  },
  flags: {
    wallet_quests_enabled: true,
    feature_lessons_new_design: true,
    // Shown while feature_learn_is_fake_mode is on.
    feature_learn_fake_courses: { courses: announcedCourses },
  },
};
