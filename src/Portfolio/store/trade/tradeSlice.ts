/*
 * Keeps the trading part of the wallet's store: on-ramp rates, intro and badge flags, the user's
 * public exchange keys and the trade started last. The rates thunk fills `moonpayRates` through
 * its pending, fulfilled and rejected cases, while the reducers set the other fields from
 * dispatched actions. A run enters whole through `runStarted` and is then patched by its id. A
 * system reset puts the initial state back.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { answerToQuiz } from 'src/Learn/store/learnRequests';
import type { Lesson } from 'src/Learn/store/records';
import { createApiThunk } from 'src/shared/api/apiThunk';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { TradeEnd, TradeRun } from './tradeRunState';

/** What a token costs: by its symbol, then by the currency's code, both in lower case. */
export type OnRampRates = Record<string, Record<string, number>>;

export interface TradeState {
  moonpayRates: { timestamp: number | null; loading: boolean; error: boolean; data: OnRampRates };
  introShown: boolean;
  /** The lesson whose quiz was answered last. */
  tradeLesson?: Lesson;
  betaBadgeTimesAppeared: number;
  actionButtonPressed: boolean;
  refFinanceIntroShown: boolean;
  orderlyAccessPublicKey?: string;
  /** Written as it is announced. */
  orderlyTradingPublicKey?: string;
  /** The last swap in the swap widget. */
  refFinanceTxnHash?: string;
  run?: TradeRun;
  /** A trade that an earlier run of the app has begun, until the user has heard of its end. */
  endedTrade?: { end: TradeEnd; payment: string };
}

/**
 * The optional fields are left out, so a reset also clears both public keys, the run and the ended
 * trade.
 */
const initialState: TradeState = {
  moonpayRates: { timestamp: null, loading: false, error: false, data: {} },
  introShown: false,
  betaBadgeTimesAppeared: 0,
  actionButtonPressed: false,
  refFinanceIntroShown: false,
};

export const getMoonpayTokensRates = createApiThunk('api/getMoonpayTokensPrice', async () => {
  const params = { source: 'moonpay' };
  const answer = await httpClient.get<{ data: OnRampRates }>(path`/api/v1/rates.json`, { params });
  // The outer `data` is the HTTP body, the inner one a field in it. The timestamp is the device's
  // clock when the answer came, not a time given by the server.
  return { data: answer.data.data, timestamp: Date.now() };
});

const slice = createSlice({
  name: 'trade',
  initialState,
  reducers: {
    setIntroShown(state) {
      state.introShown = true;
    },
    incrementBetaBadgeTimesAppeared(state) {
      state.betaBadgeTimesAppeared += 1;
    },
    setActionButtonPressed(state) {
      state.actionButtonPressed = true;
    },
    updateOrderlyAccessPublicKey(state, action: PayloadAction<string | undefined>) {
      state.orderlyAccessPublicKey = action.payload;
    },
    updateOrderlyTradingPublicKey(state, action: PayloadAction<string | undefined>) {
      // `announceTradingKey` clears this before it stores a new secret and sets it after the
      // contract call has returned. Setting it earlier would make a cut-off run look finished.
      state.orderlyTradingPublicKey = action.payload;
    },
    setRefFinanceTxnHash(state, action: PayloadAction<string | undefined>) {
      state.refFinanceTxnHash = action.payload;
    },
    setRefFinanceIntroShown(state) {
      state.refFinanceIntroShown = true;
    },
    runStarted(state, { payload }: PayloadAction<TradeRun>) {
      // Replaces the whole object, so `isTaken`, `outcome` or `isLeft` of the previous run can't
      // leak into the new one.
      state.run = payload;
    },
    setEndedTrade(state, { payload }: PayloadAction<TradeState['endedTrade']>) {
      state.endedTrade = payload;
    },
    setRunLeft(state, { payload }: PayloadAction<boolean>) {
      // Carries no id: it marks whichever run is current, and does nothing if there is none.
      if (state.run) state.run.isLeft = payload;
    },
    /** News of a run that another has replaced is dropped. */
    runChanged(state, { payload }: PayloadAction<Partial<TradeRun> & Pick<TradeRun, 'id'>>) {
      // With run 5 current, `{ id: 5, isTaken: true }` changes that one field, and `{ id: 4,
      // state: 'error' }` changes nothing. A field passed as undefined overwrites the old value.
      if (state.run?.id === payload.id) Object.assign(state.run, payload);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(getMoonpayTokensRates.pending, ({ moonpayRates }) => {
        // The former rates and error flag stay as they are while new ones load.
        moonpayRates.loading = true;
      })
      .addCase(getMoonpayTokensRates.fulfilled, (state, { payload }) => {
        state.moonpayRates = { ...payload, loading: false, error: false };
      })
      .addCase(getMoonpayTokensRates.rejected, ({ moonpayRates }) => {
        // Data and timestamp survive a failure, so the timestamp still tells how old the shown
        // rates are.
        moonpayRates.loading = false;
        moonpayRates.error = true;
      })
      .addCase(answerToQuiz.fulfilled, (state, { payload }) => {
        state.tradeLesson = payload.data;
      }),
});

export const tradeActions = slice.actions;
export const tradeReducer = persistSlice<TradeState>(
  { key: 'trade', version: 1, blacklist: ['refFinanceTxnHash', 'run', 'endedTrade'] },
  slice.reducer,
);
