/*
 * Shows why the activation failed and offers another try. The error text and the method that was
 * being added both come from the store, so the step needs no props. A retry starts the addition
 * again or, with no method known, takes the flow back to its first step; this component changes no
 * view itself and relies on the store's state to move on.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { addSocialRecovery } from '../../../../store/security/addSocialRecovery';
import {
  getAddingSocialRecoveryErrorMessage,
  getAddingSocialRecoveryMethod,
} from '../../../../store/security/securitySelectors';
import { securityActions } from '../../../../store/security/securitySlice';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { FaintButton } from '../../FaintButton';
import { Result } from './components/Result';

const messages = {
  title: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.FailedState.title',
    defaultMessage: 'Magic Key failed\n to activate',
  },
  tryAgain: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.FailedState.tryAgain',
    defaultMessage: 'Try again',
  },
};

export function FailedState() {
  const store = useAppStore();
  const intl = useIntl();
  const errorMessage = useAppSelector(getAddingSocialRecoveryErrorMessage);
  const method = useAppSelector(getAddingSocialRecoveryMethod);

  // The promise is dropped on purpose with void: nothing here waits for the outcome or handles a
  // rejection. The same method is used as in the failed attempt, so the user doesn't choose again.
  // Without one there is nothing to repeat, and the state 'default' lets the user pick an option.
  const retry = () => {
    analytics.trackEvent(securityEvent.ADD_MAGIC_KEY_RETRY);
    if (method) void addSocialRecovery(store, method, intl);
    else store.dispatch(securityActions.updateAddingSocialRecoveryState({ state: 'default' }));
  };

  return (
    <>
      <Result room={1} title={<FormattedMessage {...messages.title} />} body={errorMessage} />
      <FaintButton activeOpacity={0.8} onPress={retry}>
        <FormattedMessage {...messages.tryAgain} />
      </FaintButton>
    </>
  );
}
