import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { boostersApi, type BalanceBoostersOfferState } from './boostersApi';
import { redeem } from './redeem';
import { topUpApi, type ProviderLink } from './topUpApi';

export interface TopUpState {
  providers: ProviderLink[];
  /** From this phone. */
  boosterRedeemed: boolean;
  /** The user began to pay in this run, or the server says that the booster is paid. */
  boosterPaymentInitiated: boolean;
  /** Of the card that came last. */
  boosterState?: BalanceBoostersOfferState;
}

const initialState: TopUpState = { providers: [], boosterRedeemed: false, boosterPaymentInitiated: false };

const PAID: BalanceBoostersOfferState[] = ['bought', 'minted', 'redeemed'];
const FAILED: BalanceBoostersOfferState[] = ['failed', 'mint_failed'];

const slice = createSlice({
  name: 'topUp',
  initialState,
  reducers: {
    setBoosterPaymentInitiated(state, action: PayloadAction<boolean>) {
      state.boosterPaymentInitiated = action.payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(redeem.fulfilled, (state) => {
        state.boosterRedeemed = true;
      })
      .addMatcher(topUpApi.endpoints.getProviderLinks.matchFulfilled, (state, { payload }) => {
        state.providers = payload ?? [];
      })
      .addMatcher(boostersApi.endpoints.getBalanceBoostersCard.matchFulfilled, (state, { payload: card }) => {
        if (!card) return;
        if (PAID.includes(card.state)) state.boosterPaymentInitiated = true;
        // A card that had failed before says nothing about a new try.
        if (FAILED.includes(card.state) && card.state !== state.boosterState)
          state.boosterPaymentInitiated = false;
        state.boosterState = card.state;
      }),
});

export const topupActions = slice.actions;
export const topUpReducer = persistSlice<TopUpState>(
  { key: 'topUp', version: 1, whitelist: ['providers', 'boosterRedeemed'] },
  slice.reducer,
);

export const getTopupProviders = (state: RootState) => state.topUp.providers;
export const getBoosterRedeemed = (state: RootState) => state.topUp.boosterRedeemed;
export const getBoosterPaymentInitiated = (state: RootState) => state.topUp.boosterPaymentInitiated;
