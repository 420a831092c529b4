import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { persistSlice } from 'src/shared/store/persistence';
import { beginRead, endRead, overtakeReads, type WithReads } from 'src/shared/store/reads';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { Membership, Pool, Question, QuestionInfo } from './records';
import { triviaApi } from './triviaApi';

export interface TriviaState extends WithReads {
  /** The promoted pool: the app knows one at a time. */
  pool?: Pool;
  membership?: Membership;
  /** By their place in the round. */
  questions: Record<number, Question>;
  /** By the question's id. */
  blurbs: Record<string, QuestionInfo>;
}

const initialState: TriviaState = { questions: {}, blurbs: {}, reads: [] };

const { getPoolData, askToJoin, start, answer, claimPrize } = triviaApi.endpoints;

const getQuestionIndex = (membership?: Membership) => membership?.quiz_progress?.question_index ?? undefined;

const slice = createSlice({
  name: 'trivia',
  initialState,
  reducers: {
    /** No pool is promoted any more. */
    poolWithdrawn(state) {
      overtakeReads(state);
      delete state.pool;
      delete state.membership;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addMatcher(getPoolData.matchPending, beginRead)
      .addMatcher(getPoolData.matchFulfilled, (state, action) => {
        if (!endRead(state, action)) return;
        state.pool = action.payload?.pool;
        state.membership = action.payload?.membership ?? undefined;
      })
      .addMatcher(getPoolData.matchRejected, (state, action) => {
        if (!endRead(state, action)) return;
        delete state.pool;
        delete state.membership;
      })
      .addMatcher(start.matchFulfilled, (state, { payload }) => {
        const index = getQuestionIndex(payload.membership);
        if (index !== undefined && payload.question) state.questions[index] = payload.question;
      })
      .addMatcher(answer.matchFulfilled, (state, { payload, meta }) => {
        const { membership, next_question, previous_question_info } = payload;
        const index = getQuestionIndex(membership);
        if (index === undefined) return;
        if (next_question) state.questions[index] = next_question;
        if (previous_question_info)
          state.blurbs[meta.arg.originalArgs.data.question_id] = previous_question_info;
      })
      .addMatcher(
        isAnyOf(
          askToJoin.matchFulfilled,
          start.matchFulfilled,
          answer.matchFulfilled,
          claimPrize.matchFulfilled,
        ),
        (state, { payload }) => {
          overtakeReads(state);
          state.membership = payload.membership;
        },
      ),
});

export const triviaActions = slice.actions;
export const triviaReducer = persistSlice<TriviaState>(
  { key: 'trivia', version: 1, blacklist: ['reads'] },
  slice.reducer,
);
