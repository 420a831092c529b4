import { useIntl } from 'react-intl';
import { useDirectRun } from 'src/shared/hooks/useDirectRun';
import type { RunEnd } from 'src/shared/relayer/judgeRun';
import { RunError } from 'src/shared/relayer/RunError';
import { useAppStore } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import type { PollOption, PollRecord } from '../../store/polls/records';
import { payForVote } from '../../store/polls/votePayment';

interface Options {
  onStart: () => void;
  onEnd: (end: RunEnd) => void;
}

/** Votes by a transfer of the wallet's own. The vote goes on when its screen is left. */
export function useVoteByTransfer({ onStart, onEnd }: Options) {
  const store = useAppStore();
  const toast = useToast();
  const { formatMessage } = useIntl();
  const { run, swipeKey } = useDirectRun();

  const vote = (poll: PollRecord, option: PollOption) => {
    onStart();
    run(
      async () => onEnd(await payForVote(store, poll, option)),
      (error) => {
        if (!(error instanceof RunError)) return onEnd('failed');
        // The new price is on the screen, or the vote is on its way: nothing has failed.
        onEnd('unknown');
        toast.show(ToastFabric.error(formatMessage(error.description)));
      },
    );
  };
  return { vote, swipeKey };
}
