import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { FRESH } from 'src/shared/api/fresh';
import { showUnknownOutcome } from 'src/shared/errors/handleError';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppStore } from 'src/shared/store/hooks';
import { saveNow } from 'src/shared/store/persistence';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks } from 'src/shared/ui/FeeableAction/types';
import { depositEvent } from '../events';
import { judgeSteps } from '../store/judgeSteps';
import { getEvmAddress } from '../store/multichainSelectors';
import { multichainActions } from '../store/multichainSlice';
import { portfolioApi } from '../store/portfolioApi';

const messages = {
  activationFailedTitle: {
    id: 'MultichainPortfolio.hooks.useActivateNetworksMetaTxn.activationFailedTitle',
    defaultMessage: 'Activation encountered an error',
  },
  activationFailedBody: {
    id: 'MultichainPortfolio.hooks.useActivateNetworksMetaTxn.activationFailedBody',
    defaultMessage: 'Your funds will be returned to you',
  },
  cta: {
    id: 'MultichainPortfolio.hooks.useActivateNetworksMetaTxn.cta',
    defaultMessage: 'Activate networks',
  },
};

const { getChainKeyTokens } = portfolioApi.endpoints;

class ActiveAlreadyError extends Error {}

const entity = { type: 'multichain/chain_key_token_setup' } as const;
const renderActive = () => <FormattedMessage {...messages.cta} />;

/** Makes the token that gives the user an address on EVM networks, as a relayed operation. */
export function useActivateNetworksMetaTxn(close: () => void) {
  const intl = useIntl();
  const toast = useToast();
  const { dispatch, getState } = useAppStore();
  const { id, regenerateId } = useQuoteId(entity.type, { renewOnMount: true });

  const [isOver, setOver] = useState(false);
  const onEnd = () => {
    setOver(true);
    close();
  };

  const succeed = () => {
    analytics.trackEvent(depositEvent.ACTIVATE_COMPLETED);
    dispatch(multichainActions.setChainKeyTokenState('added'));
    onEnd();
  };

  /** It may have been done on another phone. The answer also goes into the store. */
  const ensureNeeded = async () => {
    const tokens = await dispatch(getChainKeyTokens.initiate(undefined, FRESH)).unwrap();
    const { givenUpTokenId } = getState().multichain;
    if (tokens.some(({ token_id }) => token_id !== givenUpTokenId))
      throw new ActiveAlreadyError('The networks are active already');
  };

  const callbacks: FeeableActionCallbacks = {
    onTransactionsBeforeStarted: ensureNeeded,
    onTransactionStarted() {
      analytics.trackEvent(depositEvent.ACTIVATE_SWIPED);
      dispatch(multichainActions.setChainKeyTokenState('adding'));
      // A restart must not offer it a second time.
      dispatch(saveNow());
    },
    onTransactionsCompleted: succeed,
    onTransactionsFailed(error, progress) {
      const end = judgeSteps(getState(), id, progress);
      if (end === 'done') return succeed();
      if (error instanceof ActiveAlreadyError) {
        if (!getEvmAddress(getState())) dispatch(multichainActions.setChainKeyTokenState('added'));
        return onEnd();
      }
      analytics.trackEvent(depositEvent.ACTIVATE_FAILURED);
      if (end === 'unknown') {
        dispatch(multichainActions.activationLost());
        showUnknownOutcome(intl, toast);
        return onEnd();
      }
      dispatch(multichainActions.setChainKeyTokenState('default'));
      const [title, body] = [messages.activationFailedTitle, messages.activationFailedBody].map((message) =>
        intl.formatMessage(message),
      );
      toast.show(ToastFabric.notification(title, body, { eventType: NotificationEventType.FAILURE }));
      triggerHaptic('notificationError');
      regenerateId();
    },
  };

  const configs = {
    isBusy: isOver,
    renderActive,
    regenerateQuoteId: regenerateId,
    shouldUpdateBalanceImmediately: true,
  };
  return <FeeableAction key={id} {...{ id, entity, configs, callbacks }} />;
}
