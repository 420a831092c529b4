import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { systemActions } from 'src/shared/store/system/systemSlice';

const initialState = {
  /** A direct transfer is under way. Its screen may have been left, and no other may offer the swipe again. */
  isSending: false,
};

const slice = createSlice({
  name: 'send',
  initialState,
  reducers: {
    setSending(state, action: PayloadAction<boolean>) {
      state.isSending = action.payload;
    },
  },
  extraReducers: (builder) => builder.addCase(systemActions.resetState, () => initialState),
});

export const sendActions = slice.actions;
export const sendReducer = slice.reducer;

export const getIsSending = (state: RootState) => state.send.isSending;
