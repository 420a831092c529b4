/*
 * Keeps the wheel that the server last sent, and whether its sheet is shown. Reads are tracked
 * from start to end, so that a spin or a redeemed reward that lands in between outdates them.
 * Results of those two writes go through one helper, while a read changes the wheel only if it
 * still counts when it ends.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistSlice } from 'src/shared/store/persistence';
import { beginRead, endRead, overtakeReads, type WithReads } from 'src/shared/store/reads';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { Wheel } from './records';
import { getWheel, spinWheel, stwApi } from './wheelRequests';

export interface WheelSliceState extends WithReads {
  /** The wheel as the server last sent it: the app changes nothing in it. */
  wheel?: Wheel;
  /** The wheel's sheet is to be shown. */
  isShown?: boolean;
}

const initialState: WheelSliceState = { reads: [] };

const { redeemReward } = stwApi.endpoints;

/**
 * Any read still in flight was asked before this change, so it is overtaken first and cannot put
 * the older wheel back.
 */
function changed(state: WheelSliceState, wheel: Wheel) {
  overtakeReads(state);
  state.wheel = wheel;
}

const slice = createSlice({
  name: 'wheel',
  initialState,
  reducers: {
    setShown(state, action: PayloadAction<boolean>) {
      state.isShown = action.payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(getWheel.pending, beginRead)
      .addCase(getWheel.fulfilled, (state, action) => {
        if (endRead(state, action)) state.wheel = action.payload.data;
      })
      .addCase(getWheel.rejected, (state, action) => {
        // Nothing is taken from under the user, who may have won.
        const mayStay = action.meta.arg?.isCheck || state.isShown;
        // `endRead` stands first so that it runs even when the wheel may stay; the other way
        // round, `&&` would skip it.
        if (endRead(state, action) && !mayStay) delete state.wheel;
      })
      .addCase(spinWheel.fulfilled, (state, { payload }) => changed(state, payload.data))
      .addMatcher(redeemReward.matchFulfilled, (state, { payload }) => changed(state, payload)),
});

export const wheelActions = slice.actions;
/**
 * The sheet flag and the running reads belong to one session and are left out of storage, while
 * the wheel itself is kept.
 */
export const wheelReducer = persistSlice<WheelSliceState>(
  { key: 'wheel', version: 1, blacklist: ['isShown', 'reads'] },
  slice.reducer,
);
