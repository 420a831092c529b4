import { useRef, useState } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { sendEvent } from 'src/shared/analytics/sendEvents';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { withMinExecutionTime } from 'src/utils/withMinExecutionTime';
import { sendDirectly, type DirectTransfer } from '../../store/send/directTransfer';
import { getIsSending, sendActions } from '../../store/send/sendSlice';

const SHORTEST_LOADER = 1000;

interface Callbacks {
  onSuccess: () => void;
  onFailure: (error: unknown) => void;
}

/** Makes one transfer at most, which goes on when the screen is left or the app goes to the background. */
export function useDirectTransfer({ onSuccess, onFailure }: Callbacks) {
  const store = useAppStore();
  const isAnyUnderWay = useAppSelector(getIsSending);
  const [hasStarted, setStarted] = useState(false);
  const isSpent = useRef(false);

  const succeed = () => {
    triggerHaptic('notificationSuccess');
    onSuccess();
  };
  const fail = (error: unknown) => {
    triggerHaptic('notificationError');
    onFailure(error);
  };

  const send = (transfer: DirectTransfer) => {
    if (isSpent.current || getIsSending(store.getState())) return;
    isSpent.current = true;
    analytics.trackEvent(sendEvent.SUMMARY_CLICKED, { flow: 'portfolio' });
    setStarted(true);
    store.dispatch(sendActions.setSending(true));
    void BackgroundTasks.execute(() =>
      withMinExecutionTime(sendDirectly, SHORTEST_LOADER, store, transfer)
        .then(succeed, fail)
        .finally(() => store.dispatch(sendActions.setSending(false))),
    );
  };

  return { send, isLoaderShown: hasStarted || isAnyUnderWay };
}
