import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import type { PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';

const KIND = 'exchange/';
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
