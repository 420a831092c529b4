import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import {
  getCutOffPurposes,
  type PaymentPurpose,
  type PaymentRecord,
  type PaymentRecords,
} from 'src/shared/payments/paymentNotesSlice';
import type { WalletStore } from 'src/shared/store/hooks';
import { BN, type Tokens } from 'src/utils/decimal';

/**
 * What this phone has paid to the exchange in a token, and no order has spent yet. It is for the orders to come. A payment is
 * `sent` before it is signed, `lying` once it has arrived, and `late` when it was looked for in vain and another payment may
 * take its place as the last one.
 */
export interface Cover {
  lying: BN;
  /** The last payment alone. It may never have left the phone. */
  sent: BN;
  /** All that may arrive yet, though nobody waits for it. After a day of looking in vain it is forgotten. */
  late: BN;
}

const NONE = new BN(0);

/** The note's amount is `lying` and `sent` together: what lies there once all has arrived. */
const KIND = 'exchange/';
/** The note's amount is `late`. */
const LATE_KIND = 'exchange_late/';

export const getExchangePurpose = (symbol: string): PaymentPurpose => `${KIND}${symbol}`;
export const getLatePurpose = (symbol: string): PaymentPurpose => `${LATE_KIND}${symbol}`;

const getSymbol = (purpose: string) => purpose.slice(purpose.indexOf('/') + 1);

/** What a note says of the last payment until it has arrived. A log-out removes it: then all of the amount may be `sent`. */
interface CoverDetails {
  lying: Tokens;
  begunAt: number;
}

export const detailsOf = (record: PaymentRecord | undefined) =>
  (record?.details ?? {}) as Partial<CoverDetails>;

export function readCover(notes: PaymentRecords, symbol: string): Cover {
  const note = notes[getExchangePurpose(symbol)];
  const all = new BN(note?.amount ?? '0');
  const lying = note?.state === 'unknown' ? new BN(detailsOf(note).lying ?? '0') : all;
  return { lying, sent: all.minus(lying), late: new BN(notes[getLatePurpose(symbol)]?.amount ?? '0') };
}

function noteAmount(
  store: WalletStore,
  purpose: PaymentPurpose,
  amount: BN,
  record: Partial<PaymentRecord>,
): void {
  const note = new PaymentNote(store, purpose);
  if (amount.gt(0)) note.add({ ...record, amount: amount.toString() });
  else note.settle();
}

export function noteCover(store: WalletStore, symbol: string, { lying, sent, late }: Cover): void {
  const before = readCover(store.getState().paymentNotes.notes, symbol);
  const details: CoverDetails | undefined = sent.gt(0)
    ? { lying: lying.toString(), begunAt: Date.now() }
    : undefined;
  const state = details ? 'unknown' : 'paid';
  const last = { state, details, trace: undefined, doubtedSince: undefined } as const;
  noteAmount(store, getExchangePurpose(symbol), lying.plus(sent), last);
  // What is late only now may arrive for longer than the rest.
  const doubt = late.gt(before.late) && { doubtedSince: Date.now() };
  noteAmount(store, getLatePurpose(symbol), late, { state: 'unknown', ...doubt });
}

/**
 * This much was found at the exchange. If it is less than what lay there, the difference was spent elsewhere. A payment that
 * `hasFailed` and isn't found is expected no more.
 */
export function recount({ lying, sent, late }: Cover, found: BN, hasFailed: boolean): Cover {
  const arrived = BN.max(found.minus(lying), 0);
  const missing = sent.plus(late).minus(arrived);
  return { lying: found, sent: NONE, late: hasFailed ? BN.min(missing, late) : missing };
}

/** The server has taken an order that spends this much. So all that was sent for it has arrived. */
export function spendCover(store: WalletStore, symbol: string, amount: Tokens): void {
  const { lying, sent, late } = readCover(store.getState().paymentNotes.notes, symbol);
  noteCover(store, symbol, { lying: lying.plus(sent).minus(amount), sent: NONE, late });
}

/** The user has heard how the trade stands, or the trade's own note sees to it: no later start tells of the payment. */
export function noteTold(store: WalletStore, symbol: string): void {
  const note = new PaymentNote(store, getExchangePurpose(symbol));
  if (note.record) note.add({ isTold: true });
}

/** The tokens that were moved for trades which the app's end has kept from being sent to the server. */
export const getCutOffTokens = (state: RootState) => getCutOffPurposes('exchange')(state).map(getSymbol);

/** The tokens of which nobody knows whether all payments have reached the exchange. */
export const getDoubtfulTokens = ({ paymentNotes: { notes } }: RootState): string[] =>
  Object.entries(notes).flatMap(([purpose, { state }]) =>
    [KIND, LATE_KIND].some((kind) => purpose.startsWith(kind)) && state === 'unknown'
      ? [getSymbol(purpose)]
      : [],
  );

/** What lies on the exchange for trades to come, by symbol. */
export const getLyingAmounts = createSelector(
  [({ paymentNotes }: RootState) => paymentNotes.notes],
  (notes): Record<string, Tokens | undefined> =>
    Object.fromEntries(
      Object.keys(notes).flatMap((purpose) => {
        if (!purpose.startsWith(KIND)) return [];
        const { lying } = readCover(notes, getSymbol(purpose));
        return lying.gt(0) ? [[getSymbol(purpose), lying.toString()]] : [];
      }),
    ),
);
