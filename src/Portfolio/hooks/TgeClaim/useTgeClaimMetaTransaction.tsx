import { useIntl } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { getAvailableBalance } from 'src/shared/chain/lockups/rozivLockupsSelectors';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks, FeeableActionConfigs } from 'src/shared/ui/FeeableAction/types';
import { toWireAmount } from 'src/utils/decimal';
import { tgeClaimEvent } from '../../events';
import { tgeClaimActions } from '../../store/tgeClaimSlice';

const messages = {
  cta: { id: 'Portfolio.hooks.TgeClaim.useTgeClaimMetaTransaction.cta', defaultMessage: 'Swipe to Claim' },
};

/** The claim of what the lock-ups have released, as a relayed operation. */
export function useTgeClaimMetaTransaction(setIsLoading: (isLoading: boolean) => void) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { id, regenerateId } = useQuoteId('tge_lockup_claim');
  const claimable = useAppSelector((state) => toWireAmount(getAvailableBalance(state)));

  const entity = { type: 'tge_lockup_claim', tge_lockup_claimable_amount: claimable } as const;

  const configs: FeeableActionConfigs = {
    shouldUpdateBalanceImmediately: true,
    regenerateQuoteId: regenerateId,
    renderActive: () => intl.formatMessage(messages.cta),
  };

  const callbacks: FeeableActionCallbacks = {
    onTransactionStarted() {
      analytics.trackEvent(tgeClaimEvent.CLAIM_INIT);
      setIsLoading(true);
    },
    onTransactionsCompleted() {
      analytics.trackEvent(tgeClaimEvent.CLAIM_SUCCESS);
      dispatch(tgeClaimActions.setIsClaimSuccess(true));
      setIsLoading(false);
    },
    onTransactionsFailed(error) {
      analytics.trackEvent(tgeClaimEvent.CLAIM_FAILURE, { error: error ? String(error) : undefined });
      setIsLoading(false);
    },
  };

  return { regenerateId, render: () => <FeeableAction key={id} {...{ id, entity, configs, callbacks }} /> };
}
