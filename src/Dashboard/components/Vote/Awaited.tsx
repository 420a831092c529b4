import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FRESH } from 'src/shared/api/fresh';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppDispatch } from 'src/shared/store/hooks';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { ErrorFace } from 'src/shared/ui/StateFace';
import type { Id } from 'src/utils/ids';
import { getPoll } from '../../store/polls/pollRequests';
import { topicsApi } from '../../store/polls/topicsApi';

/** For so long the start of the app may take to bring what a link has opened. */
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
    const { data } = await dispatch(topicsApi.endpoints.getTopic.initiate({ id: topicId }, FRESH));
    return !!data?.topic;
  };
  return <Awaited onRead={read} />;
}

/** `onRead` asks the server, and says whether it has brought what is awaited. */
function Awaited({ onRead }: { onRead: () => Promise<boolean> }) {
  const [isReading, setReading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const read = async () => {
    setReading(true);
    setFailed(!(await onRead()));
    setReading(false);
  };
  useTimeout(() => void read(), PATIENCE);
  return hasFailed ? <ErrorFace onRetry={read} isRetrying={isReading} /> : <Loading style={styles.loading} />;
}

const styles = StyleSheet.create({ loading: { flex: 1 } });
