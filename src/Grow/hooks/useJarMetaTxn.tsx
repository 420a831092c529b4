import { useRef, type ReactNode } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { useHandleError } from 'src/shared/errors/useHandleError';
import { findsAddedClaim } from 'src/shared/relayer/addedClaim';
import {
  isRelayerFee,
  useDeserialization,
  type DecodedTransaction,
} from 'src/shared/relayer/deserialization';
import type { Entity } from 'src/shared/relayer/entityTypes';
import { isRefusal } from 'src/shared/api/isRefusal';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import type { TransactionOutcome } from 'src/shared/relayer/runQuote';
import { useOwnRun } from 'src/shared/relayer/useOwnRun';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks, FeeableActionConfigs } from 'src/shared/ui/FeeableAction/types';
import type { Tokens, UnitsBN } from 'src/utils/decimal';
import type { Jar } from '../model/records';
import { getIsJarSending } from '../store/jarsSelectors';
import { mergeJarsOfContract, readAfterRefusal } from '../store/readsAfterPayment';
import { useJarEndings } from './useJarEndings';

export interface JarOperation {
  entity: Entity;
  messages: Record<'titleFailed' | 'bodyFailed' | 'cta', MessageDescriptor>;
  /** What the sequence itself sets free. */
  additionalBalance?: Tokens;
  /** Which transaction does what the user has asked for; by default the call on the jars contract. */
  isDecisive?: (transaction: DecodedTransaction) => boolean;
  /** There is nothing to do: the user would only pay the fee. */
  isInactive?: boolean;
  /** Finds what the screen tells of a new jar. A quote without it can't be paid; by default, one without any call. */
  isExpected?: (transaction: DecodedTransaction) => boolean;
  onStarted: () => void;
  onExecuted?: (outcome: TransactionOutcome) => void;
  /** Reads that the end of the run waits for. */
  beforeEnd?: () => Promise<unknown>;
  /**
   * `response` is that of the decisive transaction. `total` is what the sequence has moved; it is absent
   * when the fee has failed afterwards, and the balances are being read again.
   */
  onDone: (result: { response?: string; total?: UnitsBN }) => void;
  onFailed?: () => void;
  /** Closes the screen after a failure. */
  leave: () => void;
}

/** Finds what is done besides paying the relayer, on whichever contract: the list doesn't always name the one with the jar. */
const isAnyCall = (transaction: DecodedTransaction) =>
  transaction.actions.length > 0 && !isRelayerFee(transaction);

/** Finds the call on the jars contract, or on the earlier one that holds the jar. */
export const isCallFor = (jar?: Jar) => (transaction: DecodedTransaction) =>
  jar && !jar.contract ? isAnyCall(transaction) : ['jars', jar?.contract].includes(transaction.contract);

/** Binds the fee widget to one operation on jars. */
export function useJarMetaTxn(operation: JarOperation) {
  const { entity, messages, additionalBalance, isInactive = false } = operation;
  const { isDecisive = isCallFor(), isExpected = isAnyCall } = operation;
  const { deserializeTransactions } = useDeserialization();
  const intl = useIntl();
  const handleError = useHandleError('grow', messages.titleFailed);
  const { dispatch, getState } = useAppStore();
  const { showFailure, leaveUnknown } = useJarEndings();
  const { id, regenerateId } = useQuoteId(entity.type);
  const { isPaying, follow } = useOwnRun();
  const response = useRef<string>(undefined);
  const isSettled = useRef(false);

  const callbacks = follow<FeeableActionCallbacks>({
    onLoadQuoteFailed(error) {
      // Without an answer the widget asks again. What the server has refused would keep it loading for ever.
      if (!isRefusal(error) || isSettled.current) return;
      isSettled.current = true;
      dispatch(readAfterRefusal());
      operation.leave();
      handleError(error);
    },
    onTransactionStarted() {
      isSettled.current = true;
      response.current = undefined;
      operation.onStarted();
    },
    onTransactionCompleted(outcome) {
      if (isDecisive(outcome.transaction)) response.current = outcome.response;
      operation.onExecuted?.(outcome);
    },
    onTransactionsPreFinally: () => operation.beforeEnd?.(),
    onTransactionsCompleted: ({ total }) => operation.onDone({ response: response.current, total }),
    onTransactionsFailed(_, progress) {
      const end = judgeRun(progress, isDecisive);
      if (end === 'done') {
        // Only the fee is missing. The jar is made or emptied, and must not be offered again.
        void dispatch(mergeJarsOfContract());
        return operation.onDone({ response: response.current });
      }
      if (end === 'unknown') {
        leaveUnknown();
      } else {
        dispatch(readAfterRefusal());
        operation.onFailed?.();
        operation.leave();
        showFailure(messages.titleFailed, intl.formatMessage(messages.bodyFailed));
      }
      regenerateId();
    },
  });
  const configs: FeeableActionConfigs = {
    renderActive: () => intl.formatMessage(messages.cta),
    isInactive: () => isInactive,
    isExpected({ transactions }) {
      const isAddedClaim = findsAddedClaim(getState(), entity.type);
      const asked = transactions.filter((transaction) => !isAddedClaim(transaction));
      return deserializeTransactions(asked).some(isExpected);
    },
    regenerateQuoteId: regenerateId,
    additionalBalance,
    isBusy: useAppSelector(getIsJarSending),
  };

  return {
    render: (): ReactNode => <FeeableAction key={id} {...{ id, entity, configs, callbacks }} />,
    regenerateId,
    isPaying,
  };
}
