import { useIntl } from 'react-intl';
import { showUnknownOutcome } from 'src/shared/errors/handleError';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks, FeeableActionConfigs } from 'src/shared/ui/FeeableAction/types';
import { claimAllEvent } from '../events';
import { getIsClaimAllLoading } from '../store/claimAllSelectors';
import { claimingsActions } from '../store/claimings';
import { completeClaim, offerWhatIsQuoted, startClaim, trackWithTotal } from '../store/claimSteps';
import { settlePartlyPaid, settleUnfinished } from '../store/settleClaim';
import { findClaimedAmount, recordPaid, reportUnpaid } from '../store/sourceOutcomes';
import { useFixedClaimTotal } from './useClaimAmounts';

const messages = {
  cta: { id: 'ClaimAll.hooks.useClaimAllMetaTransaction.cta', defaultMessage: 'Swipe to Claim' },
  claimFailedTitle: {
    id: 'ClaimAll.hooks.useClaimAllMetaTransaction.claimFailedTitle',
    defaultMessage: 'Claiming encountered an error',
  },
  claimFailedBody: {
    id: 'ClaimAll.hooks.useClaimAllMetaTransaction.claimFailedBody',
    defaultMessage: 'Your funds will be returned to you',
  },
};

const NO_CLAIMABLE_ENTITIES = 'no_claimable_entities';

function isNothingToClaim(error: unknown): boolean {
  const { errors } = (error ?? {}) as { errors?: { code?: string }[] };
  return Array.isArray(errors) && errors.some(({ code }) => code === NO_CLAIMABLE_ENTITIES);
}

interface Sheet {
  /** The relayer has answered: with a quote, or that there is nothing to claim. */
  onQuoteLoaded: (hasEntities: boolean) => void;
  /** Shows card by card what has been paid so far. */
  updateClaimingResults: () => Promise<void>;
}

/** The claim as one relayed operation: what is quoted, and what each step of its run means. */
export function useClaimAllMetaTransaction({ onQuoteLoaded, updateClaimingResults }: Sheet) {
  const intl = useIntl();
  const toast = useToast();
  const { dispatch, getState } = useAppStore();
  const { id, regenerateId } = useQuoteId('claim_all');
  const { mintedAmount, interest, total: offered } = useFixedClaimTotal();
  const isLoading = useAppSelector(getIsClaimAllLoading);

  const entity = {
    type: 'claim_all',
    claim_contract_claimable_amount: mintedAmount.roziv,
    jars_contract_claimable_amount: interest.roziv,
  } as const;

  const configs: FeeableActionConfigs = {
    renderActive: () => intl.formatMessage(messages.cta),
    regenerateQuoteId: regenerateId,
    // The cards of a failed try are still turning when the fee widget is ready for the next.
    isInactive: () => isLoading,
  };

  const showFailure = () =>
    toast.show(
      ToastFabric.notification(
        intl.formatMessage(messages.claimFailedTitle),
        intl.formatMessage(messages.claimFailedBody),
        { eventType: NotificationEventType.FAILURE },
      ),
    );

  const callbacks: FeeableActionCallbacks = {
    onQuoteLoaded: () => onQuoteLoaded(true),
    onLoadQuoteFailed(error) {
      if (!isNothingToClaim(error)) return;
      onQuoteLoaded(false);
      // What the sheet still offers may have been claimed on another phone.
      if (offered.roziv !== '0') dispatch(settlePartlyPaid());
    },
    onTransactionStarted() {
      dispatch(offerWhatIsQuoted(id));
      dispatch(trackWithTotal(claimAllEvent.BOTTOM_SHEET_CTA_SWIPED));
      dispatch(startClaim());
    },
    onTransactionCompleted: (outcome) => dispatch(recordPaid(outcome)),
    onTransactionFailed: reportUnpaid,
    onTransactionsPreFinally: (result) => async () => {
      const amount = result && dispatch(findClaimedAmount(result.total)).catch(() => undefined);
      await Promise.all([updateClaimingResults(), amount]);
    },
    onTransactionsCompleted({ total }) {
      dispatch(claimingsActions.setGasFee(total.toString()));
      dispatch(completeClaim(true));
    },
    async onTransactionsFailed(_, progress) {
      // Turned down before it began: the fee widget says why.
      if (!getIsClaimAllLoading(getState())) return;
      try {
        if (judgeRun(progress) === 'unknown') showUnknownOutcome(intl, toast);
        else showFailure();
        dispatch(settleUnfinished(progress));
        await updateClaimingResults();
      } finally {
        dispatch(completeClaim(false));
      }
    },
  };

  return { render: () => <FeeableAction key={id} {...{ id, entity, configs, callbacks }} /> };
}
