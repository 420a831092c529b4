import { isAsyncThunkAction, isPending, type Middleware } from '@reduxjs/toolkit';
import { systemActions } from 'src/shared/store/system/systemSlice';

/**
 * A request may end after its user has logged out. Whoever waits for it still gets the answer, but the state, which
 * may be the next user's by then, does not.
 */
export const dropFormerAnswers: Middleware = () => {
  const underWay = new Set<string>();
  return (next) => (action) => {
    if (systemActions.resetState.match(action)) underWay.clear();
    else if (isPending(action)) underWay.add(action.meta.requestId);
    else if (isAsyncThunkAction(action) && !underWay.delete(action.meta.requestId)) return action;
    return next(action);
  };
};
