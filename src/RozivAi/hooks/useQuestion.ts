import { useAppSelector } from 'src/shared/store/hooks';
import type { Id } from 'src/utils/ids';
import { rozivAiApi } from '../store/rozivAiApi';
import { getQuestionById } from '../store/rozivAiSlice';

const POLLING_INTERVAL = 3000;

/** A question with its answers. While they are awaited, it asks for them again and again. */
export function useQuestion(id: Id) {
  const isCompleted = useAppSelector((state) => getQuestionById(state, id)?.state === 'completed');
  return rozivAiApi.useGetQuestionQuery(
    { id },
    { pollingInterval: isCompleted ? 0 : POLLING_INTERVAL, refetchOnMountOrArgChange: true },
  );
}
