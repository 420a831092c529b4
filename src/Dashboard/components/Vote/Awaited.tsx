import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { ErrorFace } from 'src/shared/ui/StateFace';

/** For so long the start of the app may take to bring what a link has opened. */
const PATIENCE = 5000;

/** Stands in for a poll or topic that is not at hand. `onRead` asks the server for it, and says whether that worked. */
export function Awaited({ onRead }: { onRead: () => Promise<boolean> }) {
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
