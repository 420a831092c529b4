import { useIntl, type MessageDescriptor } from 'react-intl';
import { ensureOtherWayIn } from '../../../store/security/otherWayIn';
import { editMethods, getMethodKey, type AuthenticationMethod } from '../../../store/security/securityApi';
import {
  getHasOtherMethod,
  getHiddenAuthenticationMethodsIds,
  getOtherMethods,
} from '../../../store/security/securitySelectors';
import { securityActions } from '../../../store/security/securitySlice';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import type { KeyOutcome } from '../KeyChangeAction';

export interface FeeAreaProps {
  method: AuthenticationMethod;
  onQuoteLoadFailed: () => void;
}

/** What the relayed removals of a phrase and of a Magic Key have in common. */
export function useRelayedRemoval(
  method: AuthenticationMethod,
  texts: Record<'success' | 'fail', MessageDescriptor>,
) {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const { formatMessage } = useIntl();
  const toast = useToast();
  const { goBack } = useAppNavigation();

  const setHidden = (isHidden: boolean) => {
    if (getHiddenAuthenticationMethodsIds(getState()).includes(method.id) === isHidden) return;
    dispatch(securityActions.toggleHiddenAuthenticationMethod(method.id));
  };

  return {
    /** Another removal may have ended since the sheet was opened. */
    isLastMethod: !useAppSelector((state) => getHasOtherMethod(state, method)),
    check: () => ensureOtherWayIn(store, method, getOtherMethods(getState(), method)),
    /** The run outlives its sheet: from now on the method doesn't count as a way in. */
    start: () => setHidden(true),
    finish(outcome: KeyOutcome) {
      if (outcome === 'done') {
        dispatch(editMethods((list) => list.filter((other) => getMethodKey(other) !== getMethodKey(method))));
        toast.show(ToastFabric.success(formatMessage(texts.success)));
      } else if (outcome === 'failed') {
        toast.show(ToastFabric.error(formatMessage(texts.fail)));
      }
      // A key that may be gone is nothing to rely on for the next removal.
      if (outcome !== 'unknown') setHidden(false);
      goBack();
    },
  };
}
