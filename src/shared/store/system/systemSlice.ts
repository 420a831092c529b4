import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { nowInSeconds } from 'src/utils/nowInSeconds';
import { persistSlice } from '../persistence';

export interface SystemState {
  /** When the latest secret-phrase sign-ins were tried: seconds since the epoch, oldest first. */
  loginAttemptss: number[];
  /** The server refuses this build: only the update screen is shown. */
  appUpdateRequireHard: boolean;
  /** The store build whose optional update the user skipped. */
  appUpdateIgnoreBuild?: number;
  isAppTrackingRequested: boolean;
}

const initialState: SystemState = {
  loginAttemptss: [],
  appUpdateRequireHard: false,
  isAppTrackingRequested: false,
};

const slice = createSlice({
  name: 'system',
  initialState,
  reducers: {
    /** Logging out: every slice listens and applies its own reset rule. */
    resetState() {
      // What this slice holds belongs to the phone and the installed build, not to the user who leaves.
    },
    setAppUpdateRequireHard(state) {
      state.appUpdateRequireHard = true;
    },
    setAppUpdateIgnoreBuild(state, action: PayloadAction<number>) {
      state.appUpdateIgnoreBuild = action.payload;
    },
    setAppTrackingRequested(state, action: PayloadAction<boolean>) {
      state.isAppTrackingRequested = action.payload;
    },
    addLoginAttempt: {
      prepare: (limit: number) => ({ payload: { limit, at: nowInSeconds() } }),
      reducer(state, { payload: { limit, at } }: PayloadAction<{ limit: number; at: number }>) {
        const kept = Math.max(limit - 1, 1);
        state.loginAttemptss = [...state.loginAttemptss, at].slice(-kept);
      },
    },
  },
});

export const systemActions = slice.actions;
// The hard-update flag is learnt anew from the next refused request, so that an updated app starts free of it.
export const systemReducer = persistSlice<SystemState>(
  { key: 'system', version: 1, blacklist: ['appUpdateRequireHard'] },
  slice.reducer,
);
