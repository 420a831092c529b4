import type { PaymentMethod, TradeToken } from './records';
import { changeTradeForm, EMPTY_FORM, type TradeForm, type TradeFormEvent } from './tradeForm';

const token = (symbol: string) => ({ symbol }) as TradeToken;
const [roziv, eth] = [token('ROZIV'), token('ETH')];
const near: PaymentMethod = { type: 'crypto', data: token('NEAR') };

const filled: TradeForm = { phase: 'editing', amount: '24.75', purchaseToken: roziv, paymentMethod: near };

it.each<[string, TradeForm, TradeFormEvent[], TradeForm]>([
  [
    'what is proposed for a token can be changed',
    EMPTY_FORM,
    [
      { type: 'tokenChosen', purchaseToken: roziv },
      { type: 'proposed', amount: '20' },
      { type: 'paymentChosen', paymentMethod: near },
      { type: 'amountTyped', amount: '24.75' },
    ],
    filled,
  ],
  [
    'another token waits for a proposal of its own',
    filled,
    [{ type: 'tokenChosen', purchaseToken: eth }],
    { ...filled, phase: 'proposing', purchaseToken: eth },
  ],
  [
    'with nothing to propose, the amount of another token goes, and the payment stays',
    { ...filled, phase: 'proposing', purchaseToken: eth },
    [{ type: 'proposed' }],
    { ...filled, purchaseToken: eth, amount: '' },
  ],
  [
    'a payment that nobody buys leaves the rest',
    filled,
    [{ type: 'paymentDropped' }],
    { ...filled, paymentMethod: undefined },
  ],
  [
    'a token that nobody sells has another one chosen',
    filled,
    [{ type: 'tokenDropped' }],
    { ...filled, phase: 'choosingToken', purchaseToken: undefined },
  ],
])('%s', (_, form, events, expected) => {
  expect(events.reduce(changeTradeForm, form)).toEqual(expected);
});
