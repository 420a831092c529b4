import { useRef, type ReactNode } from 'react';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { useDeserialization, type DecodedTransaction } from 'src/shared/relayer/deserialization';
import type { Entity } from 'src/shared/relayer/entityTypes';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import { mayHavePaid } from 'src/shared/relayer/mayHavePaid';
import type { Quote, QuoteTransaction } from 'src/shared/relayer/metaApi';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppStore } from 'src/shared/store/hooks';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import { TopUp } from 'src/shared/ui/FeeableAction/Quote/Action';
import type { FeeableActionCallbacks, FeeableActionConfigs } from 'src/shared/ui/FeeableAction/types';
import { isEqual } from 'src/utils/isEqual';
import type { RequestSheetControls } from './RequestSheet';

interface Props extends RequestSheetControls {
  entity: Entity;
  /** What the sheet tells, without the fee: nothing else can be approved, and nothing before it is there. */
  shown?: readonly QuoteTransaction[];
  label: ReactNode;
  onQuoteLoaded?: (quote: Quote) => void;
  onStarted: () => void;
  /** Called with the hash of the last transaction that the web app has asked for. */
  onCompleted: (hash?: string) => void;
  /** `done` counts the transactions that were carried out. After the first the request is over. */
  onFailed: (error: unknown, done: number) => void;
}

/** Has the user approve what a web app asks for, which the relayer then carries out. */
export function RelayedApproval({ entity, shown, label, isRunning, begin, end, close, ...events }: Props) {
  // Each request gets a quote of its own.
  const { id, regenerateId } = useQuoteId(entity.type, { renewOnMount: true });
  const { deserializeTransaction, withoutFee } = useDeserialization();
  const store = useAppStore();
  const hasBegun = useRef(false);
  const hashes = useRef<string[]>([]);
  const failedHash = useRef<string>(undefined);
  const isInDoubt = useRef(false);

  /** True for all but the fee, whose mark a web app may have put on its own payments too. */
  const isRequested = (transaction: DecodedTransaction) =>
    shown?.some((one) => isEqual(deserializeTransaction(one), transaction)) ?? false;

  const configs: FeeableActionConfigs = {
    isBusy: isRunning,
    shouldUpdateBalanceImmediately: true,
    regenerateQuoteId: regenerateId,
    renderActive: () => label,
    renderTopUp: () => <TopUp onLeave={close} />,
    isInactive: () => !shown,
    isExpected: (quote) => shown !== undefined && isEqual(withoutFee(quote), shown),
  };

  const callbacks: FeeableActionCallbacks = {
    onQuoteLoaded: (quote) => events.onQuoteLoaded?.(quote),
    onTransactionsBeforeStarted() {
      hasBegun.current = begin();
      if (!hasBegun.current) throw new Error('The request is no longer open');
      hashes.current = [];
      failedHash.current = undefined;
      isInDoubt.current = false;
    },
    onTransactionStarted: events.onStarted,
    onTransactionCompleted({ transaction, transaction_hash }) {
      if (isRequested(transaction)) hashes.current.push(transaction_hash);
    },
    onTransactionFailed({ transaction, transaction_hash }) {
      if (isRequested(transaction)) failedHash.current = transaction_hash;
    },
    async onTransactionsPreFinally() {
      // Nobody here knows what the web app's contract has kept.
      if (failedHash.current !== undefined) isInDoubt.current = await mayHavePaid(store, failedHash.current);
    },
    onTransactionsCompleted() {
      // Only the chain knows what a swap has brought.
      store.dispatch(readBalancesAgain());
      events.onCompleted(hashes.current.at(-1));
    },
    onTransactionsFailed(reason, { completed, isUnknown }) {
      // The request was closed between the swipe and the signing.
      if (!hasBegun.current) return;
      const error = isInDoubt.current ? new UnknownOutcomeError() : reason;
      const done = completed.filter(({ transaction }) => isRequested(transaction));
      const outcome = judgeRun(
        { completed, isUnknown: isUnknown || isInDoubt.current },
        () => done.length === shown?.length,
      );
      // Only the fee has failed.
      if (outcome === 'done') return events.onCompleted(done.at(-1)?.transaction_hash);
      events.onFailed(error, done.length);
      if (outcome !== 'failed') return close();
      end();
      regenerateId();
    },
  };

  return <FeeableAction key={id} {...{ id, entity, configs, callbacks }} />;
}
