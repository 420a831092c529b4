import { useRef } from 'react';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { trackSendTokenErrorAnalytics } from 'src/shared/errors/handleError';
import { useMount } from 'src/shared/hooks/useMount';
import { navigate as navigateFromRoot, useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { Nested } from 'src/shared/navigation/types';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { serializeNearError } from 'src/utils/nearErrorHelpers';
import type { SendParams, SendResult } from '../../SendNavigator';

/** Tells the user how a transfer has ended, also when its screen is gone by then. */
export function useOpenResult(result: SendResult) {
  const store = useAppStore();
  const senderId = useAppSelector(getAccountId);
  const { navigate } = useAppNavigation();
  const isMounted = useRef(false);
  useMount(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  });

  const open = (destination: Nested<SendParams>) => {
    if (getAccountId(store.getState()) !== senderId) return;
    store.dispatch(readBalancesAgain());
    (isMounted.current ? navigate : navigateFromRoot)('SendNavigator', destination);
  };

  return {
    openSuccess: () => open({ screen: 'Success', params: result }),
    openError(error: unknown) {
      trackSendTokenErrorAnalytics({ error, flow: 'send' });
      // Only what the screen goes by: a failed request holds the session's token.
      open({ screen: 'Error', params: { ...result, error: serializeNearError(error) } });
    },
  };
}
