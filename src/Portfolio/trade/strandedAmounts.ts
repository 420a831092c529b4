import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import {
  getCutOffPurposes,
  type PaymentPurpose,
  type PaymentRecord,
} from 'src/shared/payments/paymentNotesSlice';
import type { Tokens } from 'src/utils/decimal';

const KIND = 'exchange/';
const LATE_KIND = 'exchange_late/';

export const getExchangePurpose = (symbol: string): PaymentPurpose => `${KIND}${symbol}`;
/** Names what was sent to the exchange, and was not there when the next trade looked for it. */
export const getLatePurpose = (symbol: string): PaymentPurpose => `${LATE_KIND}${symbol}`;

const getSymbol = (purpose: string) => purpose.slice(purpose.indexOf('/') + 1);

/** The tokens that were moved for trades which the app's end has kept from being sent to the server. */
export const getCutOffCovers = (state: RootState) => getCutOffPurposes('exchange')(state).map(getSymbol);

/** The tokens of which nobody knows whether all payments have reached the exchange. */
export const getDoubtfulCovers = ({ paymentNotes: { notes } }: RootState): string[] =>
  Object.entries(notes).flatMap(([purpose, { state }]) =>
    [KIND, LATE_KIND].some((kind) => purpose.startsWith(kind)) && state === 'unknown'
      ? [getSymbol(purpose)]
      : [],
  );

/** What a note says of a payment that is on its way to the exchange. A log-out removes it. */
export interface CoverDetails {
  /** What lay there before. */
  lying: Tokens;
  begunAt: number;
}

export const detailsOf = (record: PaymentRecord | undefined) =>
  (record?.details ?? {}) as Partial<CoverDetails>;

/** Without a payment whose end is unknown: it may never have left the phone. */
export const getCertainAmount = (record: PaymentRecord | undefined): Tokens =>
  (record?.state === 'unknown' ? detailsOf(record).lying : record?.amount) ?? '0';

/** What lies on the exchange for trades to come, by symbol. */
export const getStrandedAmounts = createSelector(
  [({ paymentNotes }: RootState) => paymentNotes.notes],
  (notes): Record<string, Tokens | undefined> =>
    Object.fromEntries(
      Object.entries(notes).flatMap(([purpose, record]) => {
        const amount = getCertainAmount(record);
        return purpose.startsWith(KIND) && Number(amount) > 0 ? [[getSymbol(purpose), amount]] : [];
      }),
    ),
);
