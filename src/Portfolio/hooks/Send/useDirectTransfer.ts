/*
 * Starts a direct transfer as a background task and reports its end through callbacks, with a
 * haptic for each outcome. The preview's key ties the transfer to the store, where one already
 * under way for another preview blocks this one.
 */
import { useRef, useState } from 'react';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { sendEvent } from 'src/shared/analytics/sendEvents';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { useAppStore } from 'src/shared/store/hooks';
import { withMinExecutionTime } from 'src/utils/withMinExecutionTime';
import { sendDirectly, type DirectTransfer } from '../../store/send/directTransfer';
import { getIsOtherSending, sendActions } from '../../store/send/sendSlice';

const SHORTEST_LOADER = 1000;

interface Callbacks {
  onSigned: (hash: string) => void;
  onSuccess: () => void;
  onFailure: (error: unknown) => void;
}

/** Makes one transfer at most, which goes on when the screen is left or the app goes to the background. */
export function useDirectTransfer(previewKey: string, { onSigned, onSuccess, onFailure }: Callbacks) {
  const store = useAppStore();
  const [hasStarted, setStarted] = useState(false);
  // A ref changes at once, whereas `hasStarted` waits for a render, so a quick second tap is
  // stopped too. It is not reset after a failure.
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
    // A refusal because of another transfer comes before the ref is set, so this one can still be
    // sent later.
    if (isSpent.current || getIsOtherSending(store.getState(), previewKey)) return;
    isSpent.current = true;
    analytics.trackEvent(sendEvent.SUMMARY_CLICKED, { flow: 'portfolio' });
    setStarted(true);
    store.dispatch(sendActions.started(previewKey));
    const pay = () => withMinExecutionTime(sendDirectly, SHORTEST_LOADER, store, { ...transfer, onSigned });
    void BackgroundTasks.run(pay).then(succeed, fail);
  };

  return { send, hasStarted };
}
