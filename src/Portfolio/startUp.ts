import type { RootState } from 'src/App/store/rootReducer';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { LAST_PAYMENT, type CutOffPayments } from 'src/shared/payments/cutOffPayments';
import type { PaymentTrace } from 'src/shared/payments/paymentNotesSlice';
import type { RunningPayment } from 'src/shared/payments/runningPaymentsSlice';
import type { StartUpHook } from 'src/shared/startUp';
import { useAppDispatch, useAppStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { refreshPrices } from 'src/shared/store/prices/refreshPrices';
import { useTradeNotice } from './hooks/Trade/useTradeNotice';
import { feedActions } from './store/feed/feedSlice';
import type { TransferTrace } from './store/send/sendSlice';
import { getOpenTrades } from './trade/openTrades';
import { getCutOffTokens, getDoubtfulTokens } from './trade/cover';

const messages = {
  transfer: { id: 'Portfolio.startUp.transfer', defaultMessage: 'Your transfer' },
  claim: { id: 'Portfolio.startUp.claim', defaultMessage: 'Your claim' },
};

/** Goes on with trades that the end of the app, or of a session, has left alone. */
function useOpenTrades(): void {
  const store = useAppStore();
  useRefreshWhileSignedIn(async () => {
    const state = store.getState();
    if ([getOpenTrades, getCutOffTokens, getDoubtfulTokens].every((get) => get(state).length === 0)) return;
    (await import('./trade/followTrade')).resumeTrades(store);
  });
}

/** A fee shows in dollars too. Without a price it would lack that line at first, and jump once it comes. */
function usePrices(): void {
  const store = useAppStore();
  useRefreshWhileSignedIn(() => refreshPrices(store));
}

/** The history is there whole at the next start. */
function useHistorySaving(): void {
  const dispatch = useAppDispatch();
  useAppState({
    didBecomeInactive() {
      dispatch(feedActions.keepPages());
      dispatch(saveNow());
    },
  });
}

export const hooks: StartUpHook[] = [useOpenTrades, usePrices, useTradeNotice, useHistorySaving];

/** Transfers for these purposes are told of by the features that they pay for. */
const TOLD_ELSEWHERE = ['draw/', 'exchange/'];

const getHash = (trace?: PaymentTrace | TransferTrace) => (trace && 'hash' in trace ? trace.hash : undefined);

function isToldElsewhere({ send: { untold }, paymentNotes }: RootState, { trace }: RunningPayment): boolean {
  const hash = getHash(trace);
  // The Send screen opens the result of its own transfer. It may have found the outcome already.
  if (untold && ('outcome' in untold || getHash(untold.trace) === hash)) return true;
  return Object.entries(paymentNotes.notes).some(
    ([purpose, noted]) =>
      getHash(noted.trace) === hash && TOLD_ELSEWHERE.some((start) => purpose.startsWith(start)),
  );
}

const plainTransfer = { ...LAST_PAYMENT, isTold: isToldElsewhere };

export const payments = {
  // The first portfolio opens the result of its transfers.
  nep141_transfer: { title: messages.transfer, isTold: ({ send }) => send.untold !== undefined },
  'chain/sendToken': plainTransfer,
  'chain/sendNear': plainTransfer,
  tge_lockup_claim: { title: messages.claim },
  // Steps on the way to another payment.
  'chain/claimRozivLockups': 'told by feature',
  'chain/storageDeposit': 'told by feature',
  // Steps of a trade.
  'chain/orderly/announceAccessKey': 'told by feature',
  'chain/orderly/announceTradingKey': 'told by feature',
  'chain/orderly/coverStorage': 'told by feature',
  'chain/orderly/depositAccount': 'told by feature',
  'chain/orderly/revokeAccessKey': 'told by feature',
  'chain/orderly/topUp': 'told by feature',
} satisfies CutOffPayments;
