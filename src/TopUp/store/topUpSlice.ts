import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { boostersApi, isPastPayment, type BalanceBoostersOfferState } from './boostersApi';
import { redeem } from './redeem';
import { topUpApi, type ProviderLink } from './topUpApi';

export interface TopUpState {
  isLoadingPaymentWidget: boolean;
  providers: ProviderLink[];
  /** This phone has redeemed it. */
  boosterRedeemed: boolean;
  /** The user began to pay in this run, or the server says that the booster is paid. */
  boosterPaymentInitiated: boolean;
  /** When the widget took an order whose end nobody has told yet. It may be paid while the app restarts. */
  boosterOrderedAt?: number;
  /** The widget has confirmed a payment, and the card doesn't show it yet. A restart must not offer it again. */
  isBoosterPaymentUnseen: boolean;
  /** The state of the card that came last. Unless it is stored like that card, a restart makes an old failure look new. */
  boosterState?: BalanceBoostersOfferState;
}

const initialState: TopUpState = {
  isLoadingPaymentWidget: false,
  providers: [],
  boosterRedeemed: false,
  boosterPaymentInitiated: false,
  isBoosterPaymentUnseen: false,
};

const FAILED: BalanceBoostersOfferState[] = ['failed', 'mint_failed'];
/** The card says nothing of an order that was given up: one that is this old holds the offer back no longer. */
const ORDER_LIFETIME = 10 * 60_000;

const { getPaymentWidget } = topUpApi.endpoints;

const slice = createSlice({
  name: 'topUp',
  initialState,
  reducers: {
    setBoosterPaymentInitiated: {
      prepare: (isInitiated: boolean) => ({ payload: isInitiated, meta: { at: Date.now() } }),
      reducer(state, { payload, meta }: PayloadAction<boolean, string, { at: number }>) {
        state.boosterPaymentInitiated = payload;
        state.boosterOrderedAt = payload ? meta.at : undefined;
      },
    },
    boosterPaid(state) {
      state.boosterPaymentInitiated = true;
      state.isBoosterPaymentUnseen = true;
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
      .addMatcher(getPaymentWidget.matchPending, (state) => {
        state.isLoadingPaymentWidget = true;
      })
      .addMatcher(isAnyOf(getPaymentWidget.matchFulfilled, getPaymentWidget.matchRejected), (state) => {
        state.isLoadingPaymentWidget = false;
      })
      .addMatcher(
        boostersApi.endpoints.getBalanceBoostersCard.matchFulfilled,
        (state, { payload: card, meta }) => {
          // The clock may have been set back since.
          const orderAge = Math.abs(meta.fulfilledTimeStamp - (state.boosterOrderedAt ?? 0));
          if (orderAge > ORDER_LIFETIME) state.boosterOrderedAt = undefined;
          if (!card) return;
          if (isPastPayment(card.state)) state.boosterPaymentInitiated = true;
          // A card that had failed before says nothing about a new try.
          if (FAILED.includes(card.state) && card.state !== state.boosterState) {
            state.boosterPaymentInitiated = false;
            state.boosterOrderedAt = undefined;
          }
          if (card.state !== 'pending') state.isBoosterPaymentUnseen = false;
          state.boosterState = card.state;
        },
      ),
});

export const topupActions = slice.actions;
export const topUpReducer = persistSlice<TopUpState>(
  {
    key: 'topUp',
    version: 1,
    whitelist: ['providers', 'boosterRedeemed', 'boosterState', 'boosterOrderedAt', 'isBoosterPaymentUnseen'],
  },
  slice.reducer,
);

export const getTopupProviders = (state: RootState) => state.topUp.providers;
export const getIsLoadingPaymentWidget = (state: RootState) => state.topUp.isLoadingPaymentWidget;
export const getBoosterRedeemed = (state: RootState) => state.topUp.boosterRedeemed;
export const getBoosterPaymentInitiated = ({ topUp }: RootState) =>
  topUp.boosterPaymentInitiated || topUp.boosterOrderedAt !== undefined || topUp.isBoosterPaymentUnseen;
