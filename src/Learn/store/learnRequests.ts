import { createApiThunk } from 'src/shared/api/apiThunk';
import { changeOnce } from 'src/shared/api/changeOnce';
import type { Envelope } from 'src/shared/api/envelope';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import { watchSession } from 'src/shared/store/session/watchSession';
import type { Id } from 'src/utils/ids';
import { getLessonOfQuiz } from './learnSelectors';
import type { Lesson, ListMeta, QuestContainer, TaskHints } from './records';

/** Empty or absent: the first page. */
export interface PageRequest {
  page?: string;
}

export const getLessons = createApiThunk('api/getLessons', async (params: PageRequest) => {
  return (await httpClient.get<Envelope<Lesson[], ListMeta>>(path`/api/v1/lessons.json`, { params })).data;
});

const readLesson = async (id: Id) =>
  (await httpClient.get<Envelope<Lesson>>(path`/api/v1/lessons/${id}.json`)).data;

export const getLesson = createApiThunk('api/getLesson', ({ id }: { id: Id }) => readLesson(id));

/** An attempt has begun or ended, as after each wrong answer. A right one may change nothing, and can be sent again. */
const isJudgedSince = (before: Lesson, { attempts, quiz_latest_attempt: latest }: Lesson) =>
  attempts.length !== before.attempts.length || latest?.state !== before.quiz_latest_attempt?.state;

/**
 * Has the server judge the answers: for each question's id, the id of the chosen one. An attempt that has ended since the
 * lesson was read last was that of an earlier check whose answer was lost: another one would use up another attempt.
 */
export const answerToQuiz = createApiThunk(
  'api/answerToQuiz',
  async ({ quizId, answers }: { quizId: Id; answers: Record<Id, Id> }, store) => {
    const known = getLessonOfQuiz(quizId)(store.getState());
    if (!known) throw new Error('The lesson of this quiz is not known');
    const before = await readLesson(known.id);
    if (isJudgedSince(known, before.data) && before.data.quiz_latest_attempt?.state !== 'open') return before;

    const url = path`/api/v1/lesson_quizzes/${quizId}/attempts.json`;
    const chosen = Object.entries(answers).map(([question_id, answer_id]) => ({ question_id, answer_id }));
    return changeOnce(
      watchSession(store),
      async () => (await httpClient.post<Envelope<Lesson>>(url, { answers: chosen })).data,
      async () => {
        const now = await readLesson(known.id);
        return isJudgedSince(before.data, now.data) && now;
      },
    );
  },
);

export const getQuests = createApiThunk('api/getQuests', async (params: PageRequest) => {
  return (await httpClient.get<Envelope<QuestContainer[], ListMeta>>(path`/api/v1/quests.json`, { params }))
    .data;
});

const readQuest = async (id: Id) =>
  (await httpClient.get<Envelope<QuestContainer>>(path`/api/v1/quests/${id}.json`)).data;

export const getQuest = createApiThunk('api/getQuest', ({ id }: { id: Id }) => readQuest(id));

export const acceptQuest = createApiThunk('api/acceptQuest', ({ id }: { id: Id }, store) =>
  changeOnce(
    watchSession(store),
    async () =>
      (await httpClient.post<Envelope<QuestContainer>>(path`/api/v1/quests/${id}/accepted.json`)).data,
    async () => {
      const quest = await readQuest(id);
      return quest.data.progress && quest;
    },
  ),
);

export const getQuestHints = createApiThunk('api/getQuestHints', async ({ id }: { id: Id }) => {
  return (await httpClient.get<Envelope<TaskHints[]>>(path`/api/v1/quests/${id}/hints.json`)).data;
});

export const learnApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    /** Unlike the action, this selects nothing. */
    getLesson: build.query<Lesson, Id>({ query: (id) => path`lessons/${id}.json` }),
  }),
});
