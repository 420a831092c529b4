import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { Tokens } from 'src/utils/decimal';
import { getAccountMark } from 'src/utils/getAccountMark';

/** What a payment is for, as `draw/102`: a kind, and what tells apart the things of that kind. Names nobody. */
export type PaymentPurpose = `${string}/${string | number}`;

/**
 * Finds a payment again after a restart, on the chain or at the relayer. A transaction of the wallet's own may
 * have its bytes, which `finishPayment` sends.
 */
export type PaymentTrace = { hash: string; bytes?: string } | { sequenceId: string };

/**
 * What is known of a payment whose purpose is not reached. "unknown": it was sent, or is about to be, and may arrive.
 * "unconfirmed": the same, but the server has refused the purpose without a further payment.
 */
export type PaymentState = 'unknown' | 'unconfirmed' | 'paid';

export interface PaymentRecord {
  state: PaymentState;
  trace?: PaymentTrace;
  /** What lies where it was paid to, if the purpose can be reached with it later. */
  amount?: Tokens;
  /** Tells the thing that it buys from others of the purpose, after a log-out too, and names nobody: `getAccountMark`. */
  mark?: number;
  /**
   * What its feature needs to go on after a restart. It may name the user: a log-out removes it, and the trace. By a `memo`
   * among them a relayed payment is found in its sequence.
   */
  details?: unknown;
  /** When it was first looked for in vain. */
  doubtedSince?: number;
  /** The user has heard how it stands. */
  isTold?: boolean;
}

export type PaymentRecords = Record<PaymentPurpose, PaymentRecord>;

interface PaymentNotesState {
  notes: PaymentRecords;
  /** The mark of the account that `notes` are about. */
  payer?: number;
  /** The notes of those who have logged out, by their marks. Nobody else knows of these payments, so they wait for them. */
  left: Record<number, PaymentRecords>;
  /** The payments that this run of the app has made or looked into. */
  inHand: Record<PaymentPurpose, true>;
}

const initialState: PaymentNotesState = { notes: {}, left: {}, inHand: {} };

const nameNobody = (notes: PaymentRecords): PaymentRecords =>
  Object.fromEntries(
    Object.entries(notes).map(([purpose, { state, amount, mark, doubtedSince, isTold }]) => [
      purpose,
      { state, amount, mark, doubtedSince, isTold },
    ]),
  );

/** What an older build has kept elsewhere. */
export interface FormerNotes {
  notes: PaymentRecords;
  payer?: number;
  left: Record<number, PaymentRecords>;
}

interface Change {
  accountId: string;
  purpose: PaymentPurpose;
  record: PaymentRecord | undefined;
}

const slice = createSlice({
  name: 'paymentNotes',
  initialState,
  reducers: {
    noted(state, { payload: { accountId, purpose, record } }: PayloadAction<Change>) {
      state.payer = getAccountMark(accountId);
      state.inHand[purpose] = true;
      if (record) state.notes[purpose] = record;
      else delete state.notes[purpose];
    },
    /** What is known here is newer. */
    takenOver(state, { payload: { notes, payer, left } }: PayloadAction<FormerNotes>) {
      state.notes = { ...notes, ...state.notes };
      state.payer ??= payer;
      for (const [mark, records] of Object.entries(left))
        state.left[Number(mark)] = { ...records, ...state.left[Number(mark)] };
    },
    /** The relayer has told more of a payment. */
    found({ notes }, { payload }: PayloadAction<{ purpose: PaymentPurpose } & Partial<PaymentRecord>>) {
      const { purpose, ...change } = payload;
      if (notes[purpose]) Object.assign(notes[purpose], change);
    },
    /** These purposes are reached, or can't be any more. */
    settled(state, { payload: purposes }: PayloadAction<PaymentPurpose[]>) {
      for (const purpose of purposes) delete state.notes[purpose];
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, ({ notes, payer, left }) => {
        const hasNotes = payer !== undefined && Object.keys(notes).length > 0;
        return { ...initialState, left: hasNotes ? { ...left, [payer]: nameNobody(notes) } : left };
      })
      .addMatcher(authenticationApi.endpoints.authenticate.matchFulfilled, (state, { payload: { data } }) => {
        state.payer = getAccountMark(data.account_id);
        Object.assign(state.notes, state.left[state.payer]);
        delete state.left[state.payer];
      }),
});

export const paymentNotesActions = slice.actions;

export const paymentNotesReducer = persistSlice<PaymentNotesState>(
  { key: 'paymentNotes', version: 1, blacklist: ['inHand'] },
  slice.reducer,
);

export const getPaymentRecord = (purpose: PaymentPurpose) => (state: RootState) =>
  state.paymentNotes.notes[purpose];

/** The payments of a kind whose end the end of the app has kept from the user. */
export const getCutOffPurposes =
  (kind: string) =>
  ({ paymentNotes: { notes, inHand } }: RootState) =>
    (Object.keys(notes) as PaymentPurpose[]).filter(
      (purpose) => purpose.startsWith(`${kind}/`) && !notes[purpose]!.isTold && !inHand[purpose],
    );
