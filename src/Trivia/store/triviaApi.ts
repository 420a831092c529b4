import { readAfterChange } from 'src/shared/api/fresh';
import { path, type Path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import type { Id } from 'src/utils/ids';
import type { GivenAnswer, Membership, Pool, Question, QuestionInfo } from './records';

export interface PoolData {
  pool: Pool;
  membership?: Membership | null;
}

export interface StartedRound {
  membership: Membership;
  question?: Question;
}

export interface AnsweredQuestion {
  membership: Membership;
  next_question?: Question;
  previous_question_info?: QuestionInfo;
}

const post = (url: Path, data?: unknown) => ({
  url,
  data,
  method: 'POST' as const,
  minRequestExecutionTime: 1000,
});

/** Views read the slice, which takes every answer, never these endpoints' cache. */
export const triviaApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getPoolData: build.query<PoolData, Id>({ query: (id) => path`trivia/pools/${id}.json` }),
    askToJoin: build.mutation<{ membership: Membership }, Id>({
      query: (id) => post(path`trivia/pools/${id}/ask_to_join.json`),
    }),
    askToDisconnect: build.mutation<unknown, Id>({
      query: (id) => post(path`trivia/pools/${id}/ask_to_disconnect.json`),
    }),
    start: build.mutation<StartedRound, Id>({
      query: (id) => post(path`trivia/pools/${id}/quiz/start.json`),
    }),
    answer: build.mutation<AnsweredQuestion, { id: Id; data: GivenAnswer }>({
      query: ({ id, data }) => post(path`trivia/pools/${id}/quiz/answer.json`, data),
    }),
    claimPrize: build.mutation<{ membership: Membership }, Id>({
      query: (id) => post(path`trivia/pools/${id}/prize/claim.json`),
    }),
  }),
});

/** Always asks the server. */
export const fetchPool = (id: Id) => readAfterChange(triviaApi.endpoints.getPoolData, id);
