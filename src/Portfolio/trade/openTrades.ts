import type { RootState } from 'src/App/store/rootReducer';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import type { PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';
import type { WalletStore } from 'src/shared/store/hooks';

/** A trade that the server has taken. */
export interface OpenTrade {
  id: string;
  /** The token that is paid with. */
  payment: string;
}

const KIND = 'trade';
const getPurpose = ({ id, payment }: OpenTrade): PaymentPurpose => `${KIND}/${payment}/${id}`;

/** Those whose end is not known. Only this phone can sign what brings a failed one's payment back. */
export const getOpenTrades = ({ paymentNotes }: RootState): OpenTrade[] =>
  Object.keys(paymentNotes.notes)
    .map((purpose) => purpose.split('/'))
    .flatMap(([kind, payment, id]) => (kind === KIND && payment && id ? { payment, id } : []));

export const noteTrade = (store: WalletStore, trade: OpenTrade) =>
  new PaymentNote(store, getPurpose(trade)).add({ state: 'paid' });

export const forgetTrade = (store: WalletStore, trade: OpenTrade) =>
  new PaymentNote(store, getPurpose(trade)).settle();
