import type { Attempt, GrantedReward, Lesson } from '../../../src/Learn/store/records';
import type { AccountRecord } from '../../../src/shared/api/appApi';
import type { Id } from '../../../src/utils/ids';
import { fields, Refusal } from '../../server/endpoint';
import { inSeconds } from '../../world/time';
import { accountState, type World } from '../../world/World';
import { addTokenReward, writeTokenReward } from '../claimAll/tokenRewards';
import { courses, type Course } from './catalogue';
import { findToken, grantPartnerReward, payDueRewards, writePartnerReward } from './partnerRewards';

interface Take {
  state: Attempt['state'];
  createdAt: number;
  /** Names the reward that it has earned. */
  rewardId?: number;
}

/** Attempts that earn, beyond one for each question. */
const ADDITIONAL_ATTEMPTS = 1;

/** A user's attempts at quizzes, by lesson, oldest first. */
const takes = accountState(() => new Map<number, Take[]>());

const takesOf = (world: World, accountId: string, { id }: Course) => takes(world, accountId).get(id) ?? [];

export interface Reader {
  world: World;
  user: AccountRecord;
  origin: string;
}

const getQuestionId = ({ id }: Course, index: number) => `${id}-q${index + 1}`;

export function findCourse(id: string): Course {
  const course = courses.find((known) => String(known.id) === id);
  if (!course) throw new Refusal(404, 'lesson_not_found');
  return course;
}

function writeReward({ world, user }: Reader, course: Course, id: number): GrantedReward {
  if (course.currency) return writePartnerReward(world, user, id, course.reward);
  return { ...writeTokenReward(world, id), memo: '', reward_delayed: false };
}

function writeAttempt(reader: Reader, course: Course, { state, createdAt, rewardId }: Take): Attempt {
  const isUnpaid = state === 'passed' ? 'canceled' : 'awaiting_answers';
  return {
    state,
    reward_state: rewardId === undefined ? isUnpaid : 'earned',
    created_at: inSeconds(createdAt),
    token_reward: rewardId === undefined ? undefined : writeReward(reader, course, rewardId),
  };
}

export function toLesson(reader: Reader, course: Course): Lesson {
  const { id, title, reward, currency = 'roziv', minutes, pages, questions, promo } = course;
  const picture = (name: string) => `${reader.origin}/files/learn/${name}.webp`;
  payDueRewards(reader.world, reader.user);
  const attempts = takesOf(reader.world, reader.user.account_id, course).map((take) =>
    writeAttempt(reader, course, take),
  );
  const token = currency === 'roziv' ? undefined : findToken(currency)?.accountId;
  return {
    id,
    title,
    image_url: picture(`lesson_${id}`),
    reading_eta_min: minutes,
    pages: pages.map(([heading, content], index) => ({
      id: `${id}-${index + 1}`,
      title: heading,
      image: picture(`page_${id}_${index + 1}`),
      content,
    })),
    quiz: {
      id: `quiz-${id}`,
      questions: questions.map(([text, ...answers], index) => ({
        id: getQuestionId(course, index),
        text,
        answers: inVaryingOrder(answers, id + index).map(({ answer, place }) => ({
          id: place + 1,
          text: answer,
        })),
      })),
      cooldown_seconds: 3600,
    },
    attempts,
    quiz_latest_attempt: attempts.at(-1),
    token_reward_info: { amount_human: reward, currency, token_address: token },
    promo: promo && { ...promo, image_url: picture(`page_${id}_1`) },
  };
}

/** Turns the answers, of which the catalogue has the right one first. */
function inVaryingOrder(answers: string[], shift: number) {
  const listed = answers.map((answer, place) => ({ answer, place }));
  const start = shift % answers.length;
  return [...listed.slice(start), ...listed.slice(0, start)];
}

export const isPassed = (world: World, accountId: string, course: Course) =>
  takesOf(world, accountId, course).some(({ state }) => state === 'passed');

/** Judges all answers so far. A wrong one ends the attempt; the next check opens another. */
export function checkAnswers({ world, user }: Reader, course: Course, body: unknown): void {
  const { answers } = fields<{ answers: { question_id: Id; answer_id: Id }[] }>(body, 'answers');
  const mine = takesOf(world, user.account_id, course);
  if (mine.some(({ state }) => state === 'passed')) return;

  let take = mine.at(-1);
  if (take?.state !== 'open') {
    take = { state: 'open', createdAt: world.clock.now() };
    takes(world, user.account_id).set(course.id, [...mine, take]);
  }
  const given = new Map(
    answers.map(({ question_id, answer_id }) => [String(question_id), String(answer_id)]),
  );
  if ([...given.values()].some((answer) => answer !== '1')) take.state = 'failed';
  else if (course.questions.every((_, index) => given.has(getQuestionId(course, index)))) {
    take.state = 'passed';
    const used = takesOf(world, user.account_id, course).length;
    if (used > course.questions.length + ADDITIONAL_ATTEMPTS) return;
    take.rewardId = course.currency
      ? grantPartnerReward(world, user.account_id, course.currency, course.reward)
      : addTokenReward(world, user.account_id, 'lesson_attempt', course.reward);
  }
}
