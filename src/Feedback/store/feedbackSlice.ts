import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { getErrorBody } from 'src/shared/api/answers';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { persistSlice } from 'src/shared/store/persistence';
import { watchSession } from 'src/shared/store/session/watchSession';
import { systemActions } from 'src/shared/store/system/systemSlice';

/** On whose account the user is asked to rate the app. */
export const FeedbackSource = {
  DASHBOARD: 'dashboard',
  GROWTH: 'growth_jar',
  SEND: 'send_action',
  NONE: 'none',
} as const;
export type FeedbackSource = (typeof FeedbackSource)[keyof typeof FeedbackSource];

export interface Counter {
  actions: number;
  /** The user has been asked on this counter's account. */
  showed: boolean;
}

/** Dates are seconds since the epoch. */
export interface FeedbackState {
  /** Views of the home screen. */
  dashboard: Counter;
  /** Jars created or refilled. */
  growth: Counter;
  /** Tokens sent. */
  transfer: Counter;
  positiveFeedbackDate?: number;
  negativeFeedbackDate?: number;
  lastShowingDate?: number;
  /** What the server has yet to take. */
  feedbackText?: string;
}

const unused: Counter = { actions: 0, showed: false };
const initialState: FeedbackState = { dashboard: unused, growth: unused, transfer: unused };

interface Unsent {
  error: object | string;
  feedbackText: string;
}

export const updateReview = createAsyncThunk<
  void,
  { body: string; isPositive: boolean },
  { rejectValue: Unsent; state: RootState }
>('api/updateReview', async ({ body, isPositive }, { getState, rejectWithValue }) => {
  const session = watchSession({ getState });
  try {
    await httpClient.post(path`/api/v1/feedback.json`, { body, is_positive: isPositive });
  } catch (error) {
    // Whoever has signed in meanwhile would send it as their own.
    if (!session.isCurrent()) return;
    // Only its text: the failure itself holds the request, and with that the session's token.
    return rejectWithValue({ error: getErrorBody(error) ?? String(error), feedbackText: body });
  }
});

const slice = createSlice({
  name: 'feedback',
  initialState,
  reducers: {
    viewDashboard({ dashboard }) {
      dashboard.actions += 1;
    },
    createdJar({ growth }) {
      growth.actions += 1;
    },
    sentTokens({ transfer }) {
      transfer.actions += 1;
    },
    didShowPopup(state, { payload }: PayloadAction<{ feedbackSource: FeedbackSource; timestamp: number }>) {
      state.lastShowingDate = payload.timestamp;
      if (payload.feedbackSource === FeedbackSource.DASHBOARD) state.dashboard.showed = true;
      if (payload.feedbackSource === FeedbackSource.GROWTH) state.growth.showed = true;
      if (payload.feedbackSource === FeedbackSource.SEND) state.transfer.showed = true;
    },
    dropFeedbackText(state) {
      delete state.feedbackText;
    },
    leftPositiveFeedback(state, action: PayloadAction<number>) {
      state.positiveFeedbackDate = action.payload;
    },
    leftNegativeFeedback(state, action: PayloadAction<number>) {
      state.negativeFeedbackDate = action.payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      // Kept from the first: the app may end before there is an answer.
      .addCase(updateReview.pending, (state, { meta }) => {
        state.feedbackText = meta.arg.body;
      })
      // Another text may have been written meanwhile.
      .addCase(updateReview.rejected, (state, { meta }) => {
        state.feedbackText ??= meta.arg.body;
      })
      .addCase(updateReview.fulfilled, (state, { meta }) => {
        if (state.feedbackText === meta.arg.body) delete state.feedbackText;
      }),
});

export const feedbackActions = slice.actions;
export const feedbackReducer = persistSlice<FeedbackState>({ key: 'feedback', version: 1 }, slice.reducer);
