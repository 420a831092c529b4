import { useIntl } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { getAvailableBalance } from 'src/shared/chain/lockups/rozivLockupsSelectors';
import type { DecodedTransaction } from 'src/shared/relayer/deserialization';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks, FeeableActionConfigs } from 'src/shared/ui/FeeableAction/types';
import { toWireAmount } from 'src/utils/decimal';
import { tgeClaimEvent } from '../../events';
import { tgeClaimActions } from '../../store/tgeClaimSlice';
import { useTgeClaim } from './useTgeClaim';

const messages = {
  cta: { id: 'Portfolio.hooks.TgeClaim.useTgeClaimMetaTransaction.cta', defaultMessage: 'Swipe to Claim' },
};

/** The contract named "claim" pays out step rewards, by a method of the same name as the lock-up's. */
const claimsLockup = ({ contract, actions }: DecodedTransaction) =>
  contract !== 'claim' && actions.some(({ methodName }) => methodName === 'claim');

/** The claim of what the lock-ups have released, as a relayed operation. */
export function useTgeClaimMetaTransaction(setIsLoading: (isLoading: boolean) => void) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { id, regenerateId } = useQuoteId('tge_lockup_claim');
  const claimable = useAppSelector((state) => toWireAmount(getAvailableBalance(state)));
  const { canClaim } = useTgeClaim();

  const entity = { type: 'tge_lockup_claim', tge_lockup_claimable_amount: claimable } as const;

  const configs: FeeableActionConfigs = {
    shouldUpdateBalanceImmediately: true,
    regenerateQuoteId: regenerateId,
    renderActive: () => intl.formatMessage(messages.cta),
    // A claim of unknown end may have emptied the lock-up: another would only cost its fee.
    isInactive: () => !canClaim,
  };

  const succeed = () => {
    analytics.trackEvent(tgeClaimEvent.CLAIM_SUCCESS);
    dispatch(tgeClaimActions.setIsClaimSuccess(true));
    setIsLoading(false);
  };

  const callbacks: FeeableActionCallbacks = {
    onTransactionStarted() {
      analytics.trackEvent(tgeClaimEvent.CLAIM_INIT);
      setIsLoading(true);
    },
    onTransactionsCompleted: succeed,
    onTransactionsFailed(error, progress) {
      if (judgeRun(progress, claimsLockup) === 'done') return succeed();
      analytics.trackEvent(tgeClaimEvent.CLAIM_FAILURE, { error: error ? String(error) : undefined });
      setIsLoading(false);
    },
  };

  return { regenerateId, render: () => <FeeableAction key={id} {...{ id, entity, configs, callbacks }} /> };
}
