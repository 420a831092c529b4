/*
 * Keeps what the question screens pass to each other, and the questions that an account has read.
 * Questions and their owner are persisted and survive a reset of the state; the next sign-in
 * compares its account with that owner and drops them if it is another. Reads and likes can
 * overlap, so each read is tracked from pending to fulfilled, and a like marks the ones under way
 * as overtaken.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { persistSlice } from 'src/shared/store/persistence';
import { beginRead, endRead, overtakeReads, type WithReads } from 'src/shared/store/reads';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { getAccountMark } from 'src/utils/getAccountMark';
import { isSameId, type Id } from 'src/utils/ids';
import { rozivAiApi, type AiQuestion } from './rozivAiApi';

type SheetState = 'opened' | 'closed';

export interface RozivAiState extends WithReads {
  /** "opened" asks the input sheet of the next screen in front to expand. */
  bottomSheetState: SheetState;
  /** The text for that sheet. An empty one leaves what it holds. */
  questionInputText: string;
  /** The questions as last read, with their answers. */
  questions: Record<Id, AiQuestion>;
  /** The mark of the account whose questions these are. */
  owner?: number;
}

const initialState: RozivAiState = {
  reads: [],
  bottomSheetState: 'closed',
  questionInputText: '',
  questions: {},
};

const { getQuestion, updateAnswer } = rozivAiApi.endpoints;

const slice = createSlice({
  name: 'rozivAi',
  initialState,
  reducers: {
    setBottomSheetState(state, { payload }: PayloadAction<SheetState>) {
      state.bottomSheetState = payload;
    },
    setQuestionInputText(state, { payload }: PayloadAction<string>) {
      state.questionInputText = payload;
    },
    resetBottomSheet(state) {
      state.bottomSheetState = 'closed';
      state.questionInputText = '';
    },
  },
  extraReducers: (builder) =>
    builder
      // The questions are paid for, and wait for the same account.
      .addCase(systemActions.resetState, ({ questions, owner }) => ({ ...initialState, questions, owner }))
      .addMatcher(authenticationApi.endpoints.authenticate.matchFulfilled, (state, { payload: { data } }) => {
        // The comparison has to come before the new owner is written. With no owner yet the marks
        // differ as well, so the first sign-in also starts with no questions.
        const mark = getAccountMark(data.account_id);
        if (state.owner !== mark) state.questions = {};
        state.owner = mark;
      })
      .addMatcher(getQuestion.matchPending, beginRead)
      .addMatcher(getQuestion.matchFulfilled, (state, action) => {
        const { question } = action.payload;
        // endRead stands first so that it runs for every reply and closes its read. An overtaken
        // reply is dropped if the question is already stored, since it may lack the like, but it
        // still fills a gap: an older copy is better than none.
        if (endRead(state, action) || !state.questions[question.id]) state.questions[question.id] = question;
      })
      .addMatcher(updateAnswer.matchFulfilled, (state, { payload: { answer } }) => {
        // Without this, a read that set out before the like could put the old answer back.
        overtakeReads(state);
        // The reply doesn't say which question the answer belongs to, so all of them are searched.
        // Where it isn't found the index is -1 and the question stays as it is.
        for (const { answers } of Object.values(state.questions)) {
          const index = answers.findIndex(({ id }) => isSameId(id, answer.id));
          if (index >= 0) answers[index] = answer;
        }
      }),
});

export const rozivAiActions = slice.actions;
/**
 * Only these two keys are stored. The sheet's state and the list of reads begin afresh with each
 * start, as a read can't go on past the end of the app.
 */
export const rozivAiReducer = persistSlice<RozivAiState>(
  { key: 'rozivAi', version: 1, whitelist: ['questions', 'owner'] },
  slice.reducer,
);

export const getBottomSheetState = (state: RootState) => state.rozivAi.bottomSheetState;
export const getQuestionInputText = (state: RootState) => state.rozivAi.questionInputText;
/**
 * The record's type promises a question for any id, so the return type adds the undefined that a
 * missing one gives.
 */
export const getQuestionById = (state: RootState, id: Id): AiQuestion | undefined =>
  state.rozivAi.questions[id];
