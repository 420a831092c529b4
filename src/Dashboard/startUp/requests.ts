import type { NearError } from 'src/shared/chain/nearError';
import type { CutOffPayment, CutOffPayments } from 'src/shared/payments/cutOffPayments';
import type { TracedEnd } from 'src/shared/payments/findTracedEnd';
import { mayHavePaid } from 'src/shared/relayer/mayHavePaid';
import type { WalletStore } from 'src/shared/store/hooks';

const messages = {
  request: { id: 'Dashboard.startUp.requests.request', defaultMessage: 'The request of a web app' },
};

/** A contract had done its part before another one failed. */
async function isLateFailure(store: WalletStore, { end, error, failedHash }: TracedEnd): Promise<boolean> {
  if (end !== 'failed') return false;
  if (failedHash !== undefined) return mayHavePaid(store, failedHash);
  return (error as Partial<NearError> | undefined)?.isLate === true;
}

const request: CutOffPayment = {
  title: messages.request,
  // A late failure is in doubt, as while the app runs: nobody here knows what the web app's contract has kept.
  finish: async (store, found) => ((await isLateFailure(store, found)) ? { end: 'unknown' } : found),
};

export const payments = {
  custom_transaction_sequence: request,
  roziv_wallet_selector_linking_request: request,
  'chain/signAndSendTransactions': request,
} satisfies CutOffPayments;
