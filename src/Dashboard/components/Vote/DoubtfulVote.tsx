import { useAppDispatch } from 'src/shared/store/hooks';
import type { Id } from 'src/utils/ids';
import { getPoll, getVotePurpose } from '../../store/polls/pollRequests';
import { Doubtful } from './Doubtful';

const messages = {
  title: { id: 'Dashboard.components.Vote.DoubtfulVote.title', defaultMessage: 'Your vote is on its way' },
  description: {
    id: 'Dashboard.components.Vote.DoubtfulVote.description',
    defaultMessage: 'We’re checking whether it has arrived. There’s no need to vote again.',
  },
};

export function DoubtfulVote({ pollId }: { pollId: Id }) {
  const dispatch = useAppDispatch();
  const read = () => void dispatch(getPoll({ id: pollId }));
  return <Doubtful purpose={getVotePurpose(pollId)} messages={messages} onLook={read} />;
}
