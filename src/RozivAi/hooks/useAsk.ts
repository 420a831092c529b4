import { useCallback } from 'react';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { metaActions } from 'src/shared/relayer/metaSlice';
import { useAppDispatch } from 'src/shared/store/hooks';

/** Leads to where a question is paid for, with a quote of its own. */
export function useAsk() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  return useCallback(
    (text: string) => {
      dispatch(metaActions.regenerateId('ai_question'));
      navigate('QuestionSubmit', { text });
    },
    [dispatch, navigate],
  );
}
