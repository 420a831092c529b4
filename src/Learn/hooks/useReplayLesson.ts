import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { Id } from 'src/utils/ids';

/** Opens a lesson anew, on its first page. */
export function useReplayLesson(id: Id): () => void {
  const { navigate } = useAppNavigation();
  return () => navigate('Lesson', { id, forceResetTimestamp: Date.now() });
}
