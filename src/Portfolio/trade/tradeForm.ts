import type { Tokens } from 'src/utils/decimal';
import type { PaymentMethod, TradeToken } from './records';

/** What is to be traded, as far as it has been chosen. */
export interface TradeForm {
  /** For each token that is chosen, an amount and a payment are proposed. Then the user can change both. */
  phase: 'choosingToken' | 'proposing' | 'editing';
  amount: Tokens;
  purchaseToken?: TradeToken;
  paymentMethod?: PaymentMethod;
}

export type TradeFormEvent =
  | { type: 'tokenChosen'; purchaseToken: TradeToken }
  | { type: 'tokenDropped' }
  /** The amount is absent when there is nothing to propose. */
  | { type: 'proposed'; amount?: Tokens }
  | { type: 'amountTyped'; amount: Tokens }
  | { type: 'paymentChosen'; paymentMethod: PaymentMethod }
  | { type: 'paymentDropped' };

export const EMPTY_FORM: TradeForm = { phase: 'choosingToken', amount: '' };

export function changeTradeForm(form: TradeForm, event: TradeFormEvent): TradeForm {
  switch (event.type) {
    case 'tokenChosen':
      return { ...form, phase: 'proposing', purchaseToken: event.purchaseToken };
    case 'tokenDropped':
      return { ...form, phase: 'choosingToken', purchaseToken: undefined };
    case 'proposed':
      return { ...form, phase: 'editing', amount: event.amount ?? '' };
    case 'amountTyped':
      return { ...form, amount: event.amount };
    case 'paymentChosen':
      return { ...form, paymentMethod: event.paymentMethod };
    case 'paymentDropped':
      return { ...form, paymentMethod: undefined };
  }
}
