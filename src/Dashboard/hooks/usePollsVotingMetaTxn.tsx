import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { votingEvent } from 'src/shared/analytics/votingEvents';
import { usePaymentNote } from 'src/shared/payments/usePaymentNote';
import { bearsMemo } from 'src/shared/relayer/deserialization';
import { judgeRun, type RunEnd } from 'src/shared/relayer/judgeRun';
import { BusyError, FeeChangedError } from 'src/shared/relayer/RunError';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppStore } from 'src/shared/store/hooks';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks } from 'src/shared/ui/FeeableAction/types';
import { daoActions } from '../store/polls/daoSlice';
import { getPoll, getVotePurpose } from '../store/polls/pollRequests';
import type { PollOption, PollRecord } from '../store/polls/records';
import { describeVote, isVoteDue } from '../store/polls/votePayment';

const messages = {
  cta: { id: 'Dashboard.hooks.usePollsVotingMetaTxn.cta', defaultMessage: 'Swipe to submit' },
};

interface Options {
  poll?: PollRecord;
  option?: PollOption;
  onStart: () => void;
  onEnd: (end: RunEnd) => void;
}

/** The fee widget that votes for the chosen option. Each choice gets a quote of its own. */
export function usePollsVotingMetaTxn({ poll, option, onStart, onEnd }: Options) {
  const store = useAppStore();
  const { id, regenerateId } = useQuoteId('poll_answer', { renewOnMount: true });
  const { keepNote } = usePaymentNote(getVotePurpose(poll?.id ?? ''));
  /** Another phone was faster: the results open, and nothing has failed. */
  const hasVoted = useRef(false);

  const render = () => {
    if (!poll || !option) return null;
    const isPurpose = bearsMemo(option.memo);
    const callbacks: FeeableActionCallbacks = {
      async onTransactionsBeforeStarted() {
        onStart();
        hasVoted.current = !(await isVoteDue(store, poll));
        if (hasVoted.current) throw new Error('There is a vote already');
      },
      onPriceDiffers: () => void store.dispatch(getPoll({ id: poll.id })),
      onTransactionStarted: () =>
        analytics.trackEvent(votingEvent.SWIPE_TO_VOTE, { vote: option.value, pollId: poll.id }),
      onTransactionsCompleted: () => end('done'),
      onTransactionsFailed: (error, progress) => {
        // The run that keeps this one away may be the vote itself; and a new price is no failure.
        const isNotice = error instanceof BusyError || error instanceof FeeChangedError;
        end(hasVoted.current || isNotice ? 'unknown' : judgeRun(progress, isPurpose));
      },
    };
    const end = (result: RunEnd) => {
      const answer = { option_id: option.id, created_at: Date.now() };
      if (result === 'done') store.dispatch(daoActions.setLocalAnswer({ pollId: poll.id, answer }));
      onEnd(result);
    };
    return (
      <FeeableAction
        key={`${id} ${option.id}`}
        id={id}
        entity={{ type: 'poll_answer', poll_option_id: option.id }}
        configs={{
          shouldUpdateBalanceImmediately: true,
          // An older quote's amount would buy no vote any more.
          price: poll.required_roziv.roziv,
          regenerateQuoteId: regenerateId,
          renderActive: () => <FormattedMessage {...messages.cta} />,
        }}
        callbacks={keepNote({ isPurpose, details: describeVote(option) }, callbacks)}
      />
    );
  };

  return { regenerateId, render };
}
