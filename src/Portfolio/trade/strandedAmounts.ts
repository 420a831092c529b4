import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { getCutOffPurposes, type PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';
import type { Tokens } from 'src/utils/decimal';

const KIND = 'exchange/';
const LATE_KIND = 'exchange_late/';

export const getExchangePurpose = (symbol: string): PaymentPurpose => `${KIND}${symbol}`;
/** Names what was sent to the exchange, and was not there when the next trade looked for it. */
export const getLatePurpose = (symbol: string): PaymentPurpose => `${LATE_KIND}${symbol}`;

const getSymbol = (purpose: string) => purpose.slice(purpose.indexOf('/') + 1);

/** The tokens that were moved for trades which the app's end has kept from being sent to the server. */
export const getCutOffCovers = (state: RootState) => getCutOffPurposes('exchange')(state).map(getSymbol);

export const getLateTokens = ({ paymentNotes }: RootState): string[] =>
  Object.keys(paymentNotes.notes)
    .filter((purpose) => purpose.startsWith(LATE_KIND))
    .map(getSymbol);

/** What was moved onto the exchange for trades that the server has not taken, by symbol. */
export const getStrandedAmounts = createSelector(
  [({ paymentNotes }: RootState) => paymentNotes.notes],
  (notes): Record<string, Tokens | undefined> =>
    Object.fromEntries(
      Object.entries(notes).flatMap(([purpose, { amount }]) =>
        purpose.startsWith(KIND) ? [[getSymbol(purpose), amount]] : [],
      ),
    ),
);
