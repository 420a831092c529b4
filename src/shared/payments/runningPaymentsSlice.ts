import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { PaymentKind } from './paymentKinds';
import type { PaymentTrace } from './paymentNotesSlice';

/** A change on the chain that has begun and whose end its user has not heard of. */
export interface RunningPayment {
  id: string;
  kind: PaymentKind;
  /** Absent when it may not have left the phone. */
  trace?: PaymentTrace;
  /** In a relayed payment, the positions of the transactions that do what the user has asked for. */
  purposes?: number[];
  /** Where the phone sends several transactions in turn: how many came before the traced one, and how many there are. */
  steps?: { done: number; count: number };
  /** Where battle coins become Roziv: how many the player has left if the order has arrived. */
  coinsLeft?: number;
}

interface RunningPaymentsState {
  payments: Record<string, RunningPayment>;
  /** Those that this run of the app has begun: it tells of them itself. */
  own: Record<string, true>;
}

const initialState: RunningPaymentsState = { payments: {}, own: {} };

const slice = createSlice({
  name: 'runningPayments',
  initialState,
  reducers: {
    began(state, { payload }: PayloadAction<RunningPayment>) {
      state.payments[payload.id] = payload;
      state.own[payload.id] = true;
    },
    ended(state, { payload: id }: PayloadAction<string>) {
      delete state.payments[id];
      delete state.own[id];
    },
  },
  extraReducers: (builder) => builder.addCase(systemActions.resetState, () => initialState),
});

export const runningPaymentsActions = slice.actions;

export const runningPaymentsReducer = persistSlice<RunningPaymentsState>(
  { key: 'runningPayments', version: 1, whitelist: ['payments'] },
  slice.reducer,
);

/** What the end of the app has cut off. */
export const getCutOffPayments = ({ runningPayments: { payments, own } }: RootState) =>
  Object.values(payments).filter(({ id }) => !own[id]);
