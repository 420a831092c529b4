import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { Units } from 'src/utils/decimal';
import type { SendResult } from '../../SendNavigator';

/** What a transfer is found again by, on the chain or at the relayer. `units` are what the recipient gets. */
export type TransferTrace = { hash: string } | { units: Units; sequenceId?: string };

export type TransferOutcome = { hasArrived: true } | { hasArrived: false; error: unknown };

/** It has a trace for as long as nobody knows how it ended. */
export type UntoldTransfer = { result: SendResult } & (
  { trace: TransferTrace } | { outcome: TransferOutcome }
);

interface SendState {
  /** The last transfer, from before it leaves the phone until the user has left its result. It outlives the app. */
  untold?: UntoldTransfer;
  /** How far this run of the app has got with it. */
  stage: 'restored' | 'sent' | 'told';
  /** The preview whose transfer the phone itself is sending. It may have been left. */
  sendingPreview?: string;
}

const initialState: SendState = { stage: 'restored' };

const slice = createSlice({
  name: 'send',
  initialState,
  reducers: {
    started(state, { payload: previewKey }: PayloadAction<string>) {
      state.sendingPreview = previewKey;
    },
    sent(state, { payload }: PayloadAction<UntoldTransfer>) {
      state.untold = payload;
      state.stage = 'sent';
    },
    /** Without a payload the outcome is unknown, and the trace stays. */
    ended(state, { payload }: PayloadAction<UntoldTransfer | undefined>) {
      if (payload) state.untold = payload;
      state.stage = 'told';
      state.sendingPreview = undefined;
    },
    resultLeft(state) {
      if (state.stage === 'told') state.untold = undefined;
    },
  },
  extraReducers: (builder) => builder.addCase(systemActions.resetState, () => initialState),
});

export const sendActions = slice.actions;
export const sendReducer = persistSlice<SendState>(
  { key: 'send', version: 1, whitelist: ['untold'] },
  slice.reducer,
);

/** The transfer whose result the end of the app has kept from the user. */
export const getCutOffTransfer = ({ send }: RootState) =>
  send.stage === 'restored' ? send.untold : undefined;

/** While this holds the preview may offer no swipe: it might be for the same transfer. */
export const getIsOtherSending = (state: RootState, previewKey: string) =>
  (state.send.sendingPreview ?? previewKey) !== previewKey || getCutOffTransfer(state) !== undefined;
