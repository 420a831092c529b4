import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { persistSlice } from 'src/shared/store/persistence';
import { beginRead, endRead, overtakeReads, type WithReads } from 'src/shared/store/reads';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { isSameId } from 'src/utils/ids';
import type { Membership, Pool, Question, QuestionInfo } from './records';
import { triviaApi } from './triviaApi';

export interface TriviaState extends WithReads {
  /** The promoted pool: the app knows one at a time. */
  pool?: Pool;
  membership?: Membership;
  /** The questions by their place in the round. */
  questions: Record<number, Question>;
  /** The explanations by the question's id. */
  blurbs: Record<string, QuestionInfo>;
  /** While a screen of trivia is open, its pool stays: a round that was paid for must not end with a failed read. */
  openScreens: number;
  /** A place is being paid for. */
  isJoining: boolean;
}

const initialState: TriviaState = {
  questions: {},
  blurbs: {},
  openScreens: 0,
  isJoining: false,
  reads: [],
};

const { getPoolData, askToJoin, start, answer, claimPrize } = triviaApi.endpoints;

/** The place of the question that is open, or was the last. */
export const getQuestionIndex = (membership?: Membership) =>
  membership?.quiz_progress?.question_index ?? undefined;

function removePool(state: TriviaState): void {
  delete state.pool;
  delete state.membership;
}

const slice = createSlice({
  name: 'trivia',
  initialState,
  reducers: {
    /** No pool is promoted any more. */
    poolWithdrawn(state) {
      if (state.openScreens > 0) return;
      overtakeReads(state);
      removePool(state);
    },
    /** Another pool is promoted by now. Reads that are under way may be of that one. */
    poolOutdated: removePool,
    screenOpened(state) {
      state.openScreens++;
    },
    screenClosed(state) {
      state.openScreens = Math.max(0, state.openScreens - 1);
    },
    setJoining(state, { payload }: PayloadAction<boolean>) {
      state.isJoining = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, ({ openScreens }) => ({ ...initialState, openScreens }))
      .addMatcher(getPoolData.matchPending, beginRead)
      .addMatcher(getPoolData.matchFulfilled, (state, action) => {
        if (!endRead(state, action)) return;
        // Without a quiz it is no pool.
        const { pool, membership } = action.payload?.pool?.quiz ? action.payload : {};
        const isOther = state.pool && !isSameId(state.pool.id, pool?.id);
        if (state.openScreens > 0 && isOther) return;
        state.pool = pool;
        state.membership = membership ?? undefined;
      })
      .addMatcher(getPoolData.matchRejected, (state, action) => {
        if (endRead(state, action) && state.openScreens === 0) removePool(state);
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
  { key: 'trivia', version: 1, blacklist: ['reads', 'openScreens', 'isJoining'] },
  slice.reducer,
);
