import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { paymentNotesActions } from 'src/shared/payments/paymentNotesSlice';
import { usePaymentNote } from 'src/shared/payments/usePaymentNote';
import type { DecodedTransaction } from 'src/shared/relayer/deserialization';
import { judgeRun, type RunEnd } from 'src/shared/relayer/judgeRun';
import { useOwnRun } from 'src/shared/relayer/useOwnRun';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppDispatch } from 'src/shared/store/hooks';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks } from 'src/shared/ui/FeeableAction/types';
import { isSameId, type Id } from 'src/utils/ids';
import { rozivAiApi } from '../store/rozivAiApi';

const messages = {
  cta: { id: 'RozivAi.hooks.useAiQuestionMetaTransaction.cta', defaultMessage: 'Swipe to Ask' },
};

interface Callbacks {
  onTransactionStarted: () => void;
  /** The first part of the payment is through. */
  onTransactionCompleted: () => void;
  /** The run has ended before its time, though something has moved, or may have. */
  onCutShort: (end: Exclude<RunEnd, 'failed'>) => void;
}

/** The price bears the question's id. */
const paysFor =
  (questionId: Id | undefined) =>
  ({ actions }: DecodedTransaction) =>
    actions.some(({ args }) => isSameId(args?.memo, questionId));

/** Asks a question, for which the relayer takes the price. The server knows the question before it tells the price. */
export function useAiQuestionMetaTransaction(text: string, callbacks: Callbacks) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { id, regenerateId } = useQuoteId('ai_question');
  const [questionId, setQuestionId] = useState<Id>();
  const { isPaying, follow } = useOwnRun();
  const { keepNote } = usePaymentNote(`ai/${questionId ?? ''}`);
  // The run outlives the widget, which hands on the functions of its last drawing.
  const asked = useRef<Id>(undefined);
  const isTold = useRef(false);

  /** The user knows how it stands: a restart has nothing to tell. */
  const settle = () => {
    isTold.current = true;
    dispatch(paymentNotesActions.settled([`ai/${asked.current}`]));
  };
  /** The answers may be there before the fee is paid, whose end notes the payment once more. */
  const settleAgain = () => {
    if (isTold.current) settle();
  };

  const createQuestion = async () => {
    const { question } = await dispatch(
      rozivAiApi.endpoints.createQuestion.initiate({ text }, { track: false }),
    ).unwrap();
    asked.current = question.id;
    setQuestionId(question.id);
  };

  const render = () => (
    <FeeableAction
      key={id}
      id={id}
      entity={{ type: 'ai_question', id: questionId === undefined ? '' : String(questionId) }}
      configs={{
        renderActive: () => formatMessage(messages.cta),
        regenerateQuoteId: regenerateId,
        shouldUpdateBalanceImmediately: true,
      }}
      callbacks={keepNote(
        { isPurpose: (transaction) => paysFor(asked.current)(transaction) },
        follow<FeeableActionCallbacks>({
          onQuoteBeforeLoaded: createQuestion,
          onTransactionStarted: callbacks.onTransactionStarted,
          onTransactionCompleted: callbacks.onTransactionCompleted,
          onTransactionsCompleted: settleAgain,
          onTransactionsFailed(_, progress) {
            const end = judgeRun(progress, paysFor(asked.current));
            if (end === 'done') settleAgain();
            if (end !== 'failed') callbacks.onCutShort(end);
          },
        }),
      )}
    />
  );

  return { questionId, isPaying, render, settle };
}
