import { readAfterChange } from 'src/shared/api/fresh';
import { useAppStore } from 'src/shared/store/hooks';
import type { TopicRecord } from '../../store/polls/records';
import { ensureOpen } from '../../store/polls/topicPayment';
import { getReplyPurpose, topicsApi } from '../../store/polls/topicsApi';
import { Doubtful } from '../Vote/Doubtful';

const messages = {
  title: {
    id: 'Dashboard.components.Topic.DoubtfulReply.title',
    defaultMessage: 'Your estimate isn’t confirmed yet',
  },
  description: {
    id: 'Dashboard.components.Topic.DoubtfulReply.description',
    defaultMessage: 'We’re checking whether it has arrived. If it hasn’t, you can submit it again later.',
  },
};

export function DoubtfulReply({ topic }: { topic: TopicRecord }) {
  const store = useAppStore();
  const { getTopic } = topicsApi.endpoints;
  return (
    <Doubtful
      purpose={getReplyPurpose(topic.id)}
      proposal={topic}
      messages={messages}
      onLook={() => void store.dispatch(readAfterChange(getTopic, { id: topic.id }))}
      ensureDue={() => ensureOpen(store, topic)}
    />
  );
}
