import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { getCutOffPurposes, type PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';

const KIND = 'exchange/';

/** Of trades that the app's end has kept from being sent to the server. */
export const getCutOffCovers = (state: RootState) => getCutOffPurposes('exchange')(state);

export const getExchangePurpose = (symbol: string): PaymentPurpose => `${KIND}${symbol}`;

/** What was moved onto the exchange for trades that the server has not taken: whole tokens, by symbol. */
export const getStrandedAmounts = createSelector(
  [({ paymentNotes }: RootState) => paymentNotes.notes],
  (notes): Record<string, string | undefined> =>
    Object.fromEntries(
      Object.entries(notes).flatMap(([purpose, { amount }]) =>
        purpose.startsWith(KIND) ? [[purpose.slice(KIND.length), amount]] : [],
      ),
    ),
);
