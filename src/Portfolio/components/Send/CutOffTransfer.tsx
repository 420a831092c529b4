/*
 * Takes the cut-off transfer from the store, asks `findOutcome` once how it ended, and opens the
 * success or the error result accordingly. It draws nothing itself.
 */
import { useMount } from 'src/shared/hooks/useMount';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { useOpenResult } from '../../hooks/Send/useOpenResult';
import { findOutcome } from '../../store/send/findOutcome';
import { getCutOffTransfer, type UntoldTransfer } from '../../store/send/sendSlice';

/** Opens the result of a transfer during which the app has ended. */
export function CutOffTransfer() {
  const transfer = useAppSelector(getCutOffTransfer);
  return transfer ? <FollowUp transfer={transfer} /> : null;
}

function FollowUp({ transfer }: { transfer: UntoldTransfer }): null {
  const store = useAppStore();
  const { openSuccess, openError } = useOpenResult(transfer.result);
  useMount(() => {
    // Turned off on unmount: an outcome that comes in later is dropped and no result page opens.
    let isWanted = true;
    void findOutcome(store, transfer).then((outcome) => {
      if (!isWanted) return;
      if (outcome.hasArrived) openSuccess();
      else openError(outcome.error);
    });
    return () => void (isWanted = false);
  });
  return null;
}
