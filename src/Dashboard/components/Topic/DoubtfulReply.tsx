import { FRESH } from 'src/shared/api/fresh';
import { useAppDispatch } from 'src/shared/store/hooks';
import type { Id } from 'src/utils/ids';
import { getReplyPurpose, topicsApi } from '../../store/polls/topicsApi';
import { Doubtful } from '../Vote/Doubtful';

const messages = {
  title: {
    id: 'Dashboard.components.Topic.DoubtfulReply.title',
    defaultMessage: 'Your estimate is on its way',
  },
  description: {
    id: 'Dashboard.components.Topic.DoubtfulReply.description',
    defaultMessage: 'We’re checking whether it has arrived. There’s no need to submit it again.',
  },
};

export function DoubtfulReply({ topicId }: { topicId: Id }) {
  const dispatch = useAppDispatch();
  const read = () => void dispatch(topicsApi.endpoints.getTopic.initiate({ id: topicId }, FRESH));
  return <Doubtful purpose={getReplyPurpose(topicId)} messages={messages} onLook={read} />;
}
