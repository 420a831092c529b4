/*
 * Describes the AI questions and adds their endpoints to the shared API, so they use its cache and
 * middleware. Answers come inside their question, but a like is sent for one answer, and the reply
 * holds that whole answer for the slice to swap in.
 */
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import type { Id } from 'src/utils/ids';

export interface AiAnswer {
  id: Id;
  engine: { name: string };
  /** Markdown. */
  response: string;
  liked: boolean;
}

export interface AiQuestion {
  id: Id;
  text: string;
  /** "completed" once the answers are there. */
  state: string;
  answers: AiAnswer[];
  /** Seconds since the epoch. */
  created_at: number;
}

export interface AiSampleQuestion {
  text: string;
  /** "roziv", "health" or "science"; any other is shown like the default. */
  category: string;
}

/**
 * The flag can be true or absent, never false: there is no way to ask for the questions without a
 * like.
 */
interface QuestionFilter {
  text: string;
  liked?: true;
}

export const rozivAiApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getSampleQuestions: build.query<{ sample_questions: AiSampleQuestion[] }, void>({
      query: () => path`ai/questions/samples.json`,
    }),
    getQuestions: build.query<{ questions: AiQuestion[] }, QuestionFilter>({
      query: ({ text, liked }) => ({ url: path`ai/questions.json`, params: { text, liked } }),
    }),
    createQuestion: build.mutation<{ question: AiQuestion }, { text: string }>({
      query: (data) => ({ url: path`ai/questions.json`, method: 'POST', data }),
    }),
    getQuestion: build.query<{ question: AiQuestion }, { id: Id }>({
      query: ({ id }) => path`ai/questions/${id}.json`,
    }),
    updateAnswer: build.mutation<{ answer: AiAnswer }, { id: Id; data: { like: boolean } }>({
      // The request says "like", while the answer that comes back says "liked".
      query: ({ id, data }) => ({ url: path`ai/answers/${id}.json`, method: 'PATCH', data }),
    }),
  }),
});
