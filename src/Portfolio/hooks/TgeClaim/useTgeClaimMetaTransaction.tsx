import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { updateBalances } from 'src/shared/chain/balances/balancesSlice';
import { getAvailableBalance, getClaimedBalance } from 'src/shared/chain/lockups/rozivLockupsSelectors';
import { fetchRozivLockups } from 'src/shared/chain/lockups/rozivLockupsSlice';
import type { DecodedTransaction } from 'src/shared/relayer/deserialization';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import { AmountChangedError } from 'src/shared/relayer/RunError';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks, FeeableActionConfigs } from 'src/shared/ui/FeeableAction/types';
import { toWireAmount, type UnitsBN } from 'src/utils/decimal';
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
  const { dispatch, getState } = useAppStore();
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

  const claimedBefore = useRef<UnitsBN>(undefined);

  /** Another phone may have claimed since the lock-ups were read. */
  const ensureStillClaimable = async () => {
    await dispatch(fetchRozivLockups()).unwrap();
    if (getAvailableBalance(getState()).lt(claimable)) throw new AmountChangedError();
    claimedBefore.current = getClaimedBalance(getState());
  };

  const readClaimed = async () => {
    await dispatch(updateBalances()).unwrap();
    const claimed = getClaimedBalance(getState()).minus(claimedBefore.current ?? 0);
    dispatch(tgeClaimActions.setClaimedAmount(claimed.toString()));
  };

  const succeed = () => {
    analytics.trackEvent(tgeClaimEvent.CLAIM_SUCCESS);
    dispatch(tgeClaimActions.setIsClaimSuccess(true));
    setIsLoading(false);
  };

  const callbacks: FeeableActionCallbacks = {
    onTransactionsBeforeStarted: ensureStillClaimable,
    onTransactionStarted() {
      analytics.trackEvent(tgeClaimEvent.CLAIM_INIT);
      setIsLoading(true);
    },
    onTransactionsPreFinally: () => readClaimed,
    onTransactionsCompleted: succeed,
    onTransactionsFailed(error, progress) {
      if (judgeRun(progress, claimsLockup) === 'done') return succeed();
      analytics.trackEvent(tgeClaimEvent.CLAIM_FAILURE, { error: error ? String(error) : undefined });
      setIsLoading(false);
    },
  };

  return { regenerateId, render: () => <FeeableAction key={id} {...{ id, entity, configs, callbacks }} /> };
}
