import { useAppStore } from 'src/shared/store/hooks';
import { getPoll, getVotePurpose } from '../../store/polls/pollRequests';
import type { PollRecord } from '../../store/polls/records';
import { isVoteDue } from '../../store/polls/votePayment';
import { Doubtful } from './Doubtful';

const messages = {
  title: {
    id: 'Dashboard.components.Vote.DoubtfulVote.title',
    defaultMessage: 'Your vote isn’t confirmed yet',
  },
  description: {
    id: 'Dashboard.components.Vote.DoubtfulVote.description',
    defaultMessage: 'We’re checking whether it has arrived. If it hasn’t, you can vote again later.',
  },
};

export function DoubtfulVote({ poll }: { poll: PollRecord }) {
  const store = useAppStore();
  return (
    <Doubtful
      purpose={getVotePurpose(poll.id)}
      proposal={poll}
      messages={messages}
      onLook={() => void store.dispatch(getPoll({ id: poll.id }))}
      ensureDue={() => isVoteDue(store, poll)}
    />
  );
}
