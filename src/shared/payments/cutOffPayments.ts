import type { MessageDescriptor } from 'react-intl';
import type { RootState } from 'src/App/store/rootReducer';
import type { RunEnd } from 'src/shared/relayer/judgeRun';
import type { WalletStore } from 'src/shared/store/hooks';
import type { TracedEnd } from './findTracedEnd';
import type { PaymentKind } from './paymentKinds';
import type { RunningPayment } from './runningPaymentsSlice';

const messages = {
  payment: { id: 'shared.payments.cutOffPayments.payment', defaultMessage: 'Your last payment' },
};

/** What the next start says of a payment that the end of the app has cut off, and how it finds its end. */
export interface CutOffPayment {
  /** What the payment is called. */
  title: MessageDescriptor;
  /** What is said of an end, in place of the words for all payments. */
  texts?: Partial<Record<RunEnd, MessageDescriptor>>;
  /** The feature tells of this one by itself. */
  isTold?: (state: RootState, payment: RunningPayment) => boolean;
  /** In place of a look at the chain or the relayer, where those don't know. */
  findEnd?: (store: WalletStore, payment: RunningPayment) => Promise<TracedEnd>;
  /** Where the payment's transactions are not the whole story: goes on from what became of them. */
  finish?: (store: WalletStore, found: TracedEnd) => Promise<TracedEnd>;
  onEnded?: (store: WalletStore, end: RunEnd) => void;
}

/**
 * What a feature's `startUp.ts` exports as `payments`. The mark stands for those of which the feature tells, or with which
 * it goes on, by itself.
 */
export type CutOffPayments = Partial<Record<PaymentKind, CutOffPayment | 'told by feature'>>;

/** For payments that need no name of their own. */
export const LAST_PAYMENT: CutOffPayment = { title: messages.payment };
