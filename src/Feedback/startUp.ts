import { useEffect } from 'react';
import { afterStart } from 'src/shared/afterStart';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { isFinalRefusal } from 'src/shared/api/isRefusal';
import type { StartUpHook } from 'src/shared/startUp';
import { useAppStore } from 'src/shared/store/hooks';
import { getFeedbackText } from './store/feedbackSelectors';
import { feedbackActions, updateReview } from './store/feedbackSlice';

/** What the user wrote and the server didn't get is sent at later starts, until it is taken or turned down for good. */
function useKeptFeedback(): void {
  const { dispatch, getState } = useAppStore();
  const isSignedIn = useSignedIn();
  useEffect(() => {
    if (!isSignedIn) return;
    return afterStart(async () => {
      const body = getFeedbackText(getState());
      if (!body) return;
      const result = await dispatch(updateReview({ body, isPositive: false }));
      if (updateReview.rejected.match(result) && isFinalRefusal(result.payload?.error)) {
        dispatch(feedbackActions.dropFeedbackText());
      }
    });
  }, [dispatch, getState, isSignedIn]);
}

export const hooks: StartUpHook[] = [useKeptFeedback];
