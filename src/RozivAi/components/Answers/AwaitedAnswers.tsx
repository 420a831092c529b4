/*
 * Shows an error with a way to retry, or else a loading indicator that fills the space.
 */
import { StyleSheet } from 'react-native';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { ErrorFace } from 'src/shared/ui/StateFace';

interface Props {
  isError: boolean;
  /**
   * Matters only beside an error, where it marks a retry as running.
   */
  isFetching: boolean;
  refetch: () => unknown;
}

/** Stands where the answers to a question will be. */
export const AwaitedAnswers = ({ isError, isFetching, refetch }: Props) =>
  isError ? <ErrorFace onRetry={refetch} isRetrying={isFetching} /> : <Loading style={styles.loading} />;

const styles = StyleSheet.create({ loading: { flex: 1 } });
