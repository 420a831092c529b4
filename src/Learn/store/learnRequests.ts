import { createApiThunk } from 'src/shared/api/apiThunk';
import type { Envelope } from 'src/shared/api/envelope';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import type { Id } from 'src/utils/ids';
import type { Lesson, ListMeta, QuestContainer, TaskHints } from './records';

/** Empty or absent: the first page. */
export interface PageRequest {
  page?: string;
}

export const getLessons = createApiThunk('api/getLessons', async (params: PageRequest) => {
  return (await httpClient.get<Envelope<Lesson[], ListMeta>>(path`/api/v1/lessons.json`, { params })).data;
});

export const getLesson = createApiThunk('api/getLesson', async ({ id }: { id: Id }) => {
  return (await httpClient.get<Envelope<Lesson>>(path`/api/v1/lessons/${id}.json`)).data;
});

/** `answers`: for each question's id, the id of the chosen answer. */
export const answerToQuiz = createApiThunk(
  'api/answerToQuiz',
  async ({ quizId, answers }: { quizId: Id; answers: Record<Id, Id> }) => {
    const url = path`/api/v1/lesson_quizzes/${quizId}/attempts.json`;
    const chosen = Object.entries(answers).map(([question_id, answer_id]) => ({ question_id, answer_id }));
    return (await httpClient.post<Envelope<Lesson>>(url, { answers: chosen })).data;
  },
);

export const getQuests = createApiThunk('api/getQuests', async (params: PageRequest) => {
  return (await httpClient.get<Envelope<QuestContainer[], ListMeta>>(path`/api/v1/quests.json`, { params }))
    .data;
});

export const getQuest = createApiThunk('api/getQuest', async ({ id }: { id: Id }) => {
  return (await httpClient.get<Envelope<QuestContainer>>(path`/api/v1/quests/${id}.json`)).data;
});

export const acceptQuest = createApiThunk('api/acceptQuest', async ({ id }: { id: Id }) => {
  return (await httpClient.post<Envelope<QuestContainer>>(path`/api/v1/quests/${id}/accepted.json`)).data;
});

export const getQuestHints = createApiThunk('api/getQuestHints', async ({ id }: { id: Id }) => {
  return (await httpClient.get<Envelope<TaskHints[]>>(path`/api/v1/quests/${id}/hints.json`)).data;
});

export const learnApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    /** Unlike the action, this selects nothing. */
    getLesson: build.query<Lesson, Id>({ query: (id) => path`lessons/${id}.json` }),
  }),
});
