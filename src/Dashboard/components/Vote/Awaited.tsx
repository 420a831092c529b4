import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { FRESH } from 'src/shared/api/fresh';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppDispatch, useAppStore } from 'src/shared/store/hooks';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { EmptyFace, ErrorFace } from 'src/shared/ui/StateFace';
import type { Id } from 'src/utils/ids';
import { loadPolls, loadTopics } from '../../store/polls/loadVotes';
import { getPoll } from '../../store/polls/pollRequests';
import { topicsApi } from '../../store/polls/topicsApi';

const messages = {
  noneTitle: { id: 'Dashboard.components.Vote.Awaited.noneTitle', defaultMessage: 'No votes right now' },
  noneDescription: {
    id: 'Dashboard.components.Vote.Awaited.noneDescription',
    defaultMessage: 'When there is something to decide, you will find it here.',
  },
};

/** How long the start of the app may take to bring what a link has opened. */
const PATIENCE = 5000;

/** Stands in for a poll that is not at hand. */
export function AwaitedPoll({ pollId }: { pollId: Id }) {
  const dispatch = useAppDispatch();
  const read = async () => {
    const answer = await dispatch(getPoll({ id: pollId }));
    return getPoll.fulfilled.match(answer) && !!answer.payload.data?.poll;
  };
  return <Awaited onRead={read} />;
}

/** Stands in for a topic that is not at hand. */
export function AwaitedTopic({ topicId }: { topicId: Id }) {
  const dispatch = useAppDispatch();
  const read = async () => {
    const answer = await dispatch(topicsApi.endpoints.getTopic.initiate({ id: topicId }, FRESH));
    // After a failure `data` is what an earlier start has read.
    return answer.isSuccess && !!answer.data?.topic;
  };
  return <Awaited onRead={read} />;
}

/** Stands in for the list of all polls and topics while it is empty. */
export function AwaitedVotes() {
  const store = useAppStore();
  const [isRead, setRead] = useState(false);
  const read = async () => {
    const found = await Promise.all([loadPolls(store), loadTopics(store)]);
    const isWhole = found.every(Boolean);
    setRead(isWhole);
    return isWhole;
  };
  if (!isRead) return <Awaited onRead={read} patience={0} />;
  return (
    <EmptyFace
      title={<FormattedMessage {...messages.noneTitle} />}
      description={<FormattedMessage {...messages.noneDescription} />}
    />
  );
}

interface Props {
  /** Asks the server, and says whether it has brought what is awaited. */
  onRead: () => Promise<boolean>;
  /** How long to wait for what may come by itself, before the server is asked. */
  patience?: number;
}

function Awaited({ onRead, patience = PATIENCE }: Props) {
  const [isReading, setReading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const read = async () => {
    setReading(true);
    setFailed(!(await onRead()));
    setReading(false);
  };
  useTimeout(() => void read(), patience);
  return hasFailed ? <ErrorFace onRetry={read} isRetrying={isReading} /> : <Loading style={styles.loading} />;
}

const styles = StyleSheet.create({ loading: { flex: 1 } });
