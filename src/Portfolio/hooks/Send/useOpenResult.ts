import { useRef } from 'react';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { trackSendTokenErrorAnalytics } from 'src/shared/errors/handleError';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';
import { useMount } from 'src/shared/hooks/useMount';
import { navigate as navigateFromRoot, useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { isUnknownOutcome, serializeNearError } from 'src/utils/nearErrorHelpers';
import type { SendResult } from '../../SendNavigator';
import { sendActions, type TransferOutcome, type TransferTrace } from '../../store/send/sendSlice';

/** Tells the user how a transfer has ended, also when its screen is gone by then, or the app. */
export function useOpenResult(result: SendResult) {
  const dispatch = useAppDispatch();
  const isSenderSignedIn = useIsSameUser();
  const { navigate } = useAppNavigation();
  const isMounted = useRef(false);
  useMount(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  });

  const open = (outcome: TransferOutcome) => {
    if (!isSenderSignedIn()) return;
    const isUnknown = !outcome.hasArrived && isUnknownOutcome(outcome.error);
    dispatch(sendActions.ended(isUnknown ? undefined : { result, outcome }));
    dispatch(saveNow());
    dispatch(readBalancesAgain());
    (isMounted.current ? navigate : navigateFromRoot)(
      'SendNavigator',
      outcome.hasArrived
        ? { screen: 'Success', params: result }
        : { screen: 'Error', params: { ...result, error: outcome.error } },
    );
  };

  return {
    /** Called before the transfer leaves the phone, and whenever more is known by which to find it. */
    noteSent(trace: TransferTrace) {
      if (!isSenderSignedIn()) return;
      dispatch(sendActions.sent({ result, trace }));
      dispatch(saveNow());
    },
    openSuccess: () => open({ hasArrived: true }),
    openError(error: unknown) {
      trackSendTokenErrorAnalytics({ error, flow: 'send' });
      // Only what the screen goes by: a failed request holds the session's token.
      open({ hasArrived: false, error: serializeNearError(error) });
    },
  };
}
