import { useDirectRun } from 'src/shared/hooks/useDirectRun';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';
import { useAppStore } from 'src/shared/store/hooks';
import { getIsJarOnItsWay } from '../store/jarsSelectors';
import { jarsActions } from '../store/jarsSlice';

/** Runs what the phone itself signs for a jar, on one screen at a time: after a link, the next may offer the same jar. */
export function useDirectJarRun() {
  const { dispatch, getState } = useAppStore();
  const isSameUser = useIsSameUser();
  const { run, ...state } = useDirectRun();

  return {
    ...state,
    run(task: () => Promise<void>, onError: (error: unknown) => void) {
      if (getIsJarOnItsWay(getState())) return;
      const end = () => void (isSameUser() && dispatch(jarsActions.setSending(false)));
      run(
        () => task().then(end),
        (error) => {
          try {
            onError(error);
          } finally {
            end();
          }
        },
      );
      dispatch(jarsActions.setSending(true));
    },
  };
}
