import { useIntl } from 'react-intl';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { isRelayerFee } from 'src/shared/relayer/deserialization';
import { judgeRun } from 'src/shared/relayer/judgeRun';
import { UnknownOutcomeError } from 'src/shared/relayer/RunError';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppDispatch } from 'src/shared/store/hooks';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks, FeeableActionConfigs } from 'src/shared/ui/FeeableAction/types';
import type { Id } from 'src/utils/ids';

const messages = {
  cta: { id: 'Learn.hooks.useTokenRewardClaimMetaTransaction.cta', defaultMessage: 'Swipe to claim' },
};

/** The claim of a partner's tokens as a relayed operation. */
export function useTokenRewardClaimMetaTransaction(
  rewardId: Id,
  onCompleted: () => void,
  onError: (error?: unknown) => void,
) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { id, regenerateId } = useQuoteId('token_reward_claim_payment', { renewOnMount: true });
  const entity = { id: String(rewardId), type: 'token_reward_claim_payment' } as const;

  const configs: FeeableActionConfigs = {
    shouldUpdateBalanceImmediately: true,
    regenerateQuoteId: regenerateId,
    renderActive: () => formatMessage(messages.cta),
  };

  const complete = () => {
    dispatch(readBalancesAgain());
    onCompleted();
  };

  const callbacks: FeeableActionCallbacks = {
    onTransactionsCompleted: complete,
    onTransactionsFailed(error, progress) {
      const end = judgeRun(progress, (transaction) => !isRelayerFee(transaction));
      if (end === 'done') complete();
      else onError(end === 'unknown' ? new UnknownOutcomeError() : error);
    },
    onLoadQuoteFailed: onError,
  };

  return { render: () => <FeeableAction key={id} {...{ id, entity, configs, callbacks }} /> };
}
