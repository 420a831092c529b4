import type { RootState } from 'src/App/store/rootReducer';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import type { PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';
import type { WalletStore } from 'src/shared/store/hooks';
import type { Tokens } from 'src/utils/decimal';

export interface KnownTrade {
  /** The token that is paid with. */
  payment: string;
  /** The server's id for it. */
  id: string;
}

/** Its orders were sent, and the server's answer has not come. The history tells of it. */
export interface SentTrade {
  payment: string;
  purchase: string;
  /** When the pair's trade before this one began, in milliseconds. */
  after: number;
}

/** A trade that the server has taken, or may have. */
export type OpenTrade = KnownTrade | SentTrade;

const KIND = 'trade';

export const getPurpose = (trade: OpenTrade): PaymentPurpose =>
  `${KIND}/${trade.payment}/${'id' in trade ? trade.id : `${trade.purchase}/${trade.after}`}`;

/** Those whose end is not known. Only this phone can sign what brings a failed one's payment back. */
export const getOpenTrades = ({ paymentNotes: { notes, inHand } }: RootState): OpenTrade[] =>
  (Object.keys(notes) as PaymentPurpose[]).flatMap((purpose): OpenTrade[] => {
    const [kind, payment, name, after] = purpose.split('/');
    if (kind !== KIND || !payment || !name) return [];
    if (after === undefined) return [{ payment, id: name }];
    // Whoever has sent it waits for the answer.
    return inHand[purpose] ? [] : [{ payment, purchase: name, after: Number(after) }];
  });

/** Some of what lies on the exchange may be a trade's. */
export const getIsTrading = ({ paymentNotes }: RootState): boolean =>
  Object.keys(paymentNotes.notes).some((purpose) => purpose.startsWith(`${KIND}/`));

/** `cover` is what it spends of the money that lies on the exchange, as long as that is not yet taken off. */
export const noteTrade = (store: WalletStore, trade: OpenTrade, cover?: Tokens) =>
  new PaymentNote(store, getPurpose(trade)).add({ state: 'paid', amount: cover });

export const forgetTrade = (store: WalletStore, trade: OpenTrade) =>
  new PaymentNote(store, getPurpose(trade)).settle();

/** The payment could not be bought back. Tells whether the user has yet to hear of it. */
export function noteStuck(store: WalletStore, trade: OpenTrade): boolean {
  const note = new PaymentNote(store, getPurpose(trade));
  if (!note.record || note.record.isTold) return false;
  note.add({ isTold: true });
  return true;
}
