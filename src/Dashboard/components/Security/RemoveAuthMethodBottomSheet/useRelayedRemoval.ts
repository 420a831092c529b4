import { useIntl, type MessageDescriptor } from 'react-intl';
import {
  editMethods,
  getMethodKey,
  type AuthenticationMethod,
} from 'src/Dashboard/store/security/securityApi';
import { getHasOtherMethod } from 'src/Dashboard/store/security/securitySelectors';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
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
  const dispatch = useAppDispatch();
  const { formatMessage } = useIntl();
  const toast = useToast();
  const { goBack } = useAppNavigation();
  return {
    /** Another removal may have ended since the sheet was opened. */
    isLastMethod: !useAppSelector((state) => getHasOtherMethod(state, method)),
    finish(outcome: KeyOutcome) {
      if (outcome === 'done') {
        dispatch(editMethods((list) => list.filter((other) => getMethodKey(other) !== getMethodKey(method))));
        toast.show(ToastFabric.success(formatMessage(texts.success)));
      } else if (outcome === 'failed') {
        toast.show(ToastFabric.error(formatMessage(texts.fail)));
      }
      goBack();
    },
  };
}
