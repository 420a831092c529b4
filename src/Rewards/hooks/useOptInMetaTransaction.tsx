import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { FRESH } from 'src/shared/api/fresh';
import { RunError } from 'src/shared/relayer/RunError';
import type { RunProgress } from 'src/shared/relayer/runQuote';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppDispatch } from 'src/shared/store/hooks';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import type { FeeableActionCallbacks } from 'src/shared/ui/FeeableAction/types';
import type { EntryOutcome, EntryRun } from '../store/entryRun';
import { rewardsApi } from '../store/rewardsApi';
import type { RewardOffer } from '../store/types';

const messages = {
  cta: { id: 'Rewards.hooks.useOptInMetaTransaction.cta', defaultMessage: 'Swipe to opt in' },
  notPaid: {
    id: 'Rewards.hooks.useOptInMetaTransaction.notPaid',
    defaultMessage: 'Nothing was paid for this swipe',
  },
};

/** Stops the widget before it signs. */
class NotPaidError extends RunError {
  constructor() {
    super(messages.notPaid);
  }
}

interface Options {
  disabled: boolean;
  createRun: () => EntryRun;
  onEnd: (outcome: EntryOutcome) => void;
}

/** The fee widget that pays an entry fee through the relayer, and the entry that follows. */
export function useOptInMetaTransaction(offer: RewardOffer, { disabled, createRun, onEnd }: Options) {
  const { id, regenerateId } = useQuoteId('reward_offer_opt_in_payment');
  const dispatch = useAppDispatch();
  const paying = useRef<EntryRun>(undefined);

  const end = (progress?: RunProgress) => {
    void paying.current?.endRelaying(progress).then(onEnd);
    paying.current = undefined;
  };

  const callbacks: FeeableActionCallbacks = {
    async onTransactionsBeforeStarted() {
      const run = createRun();
      const outcome = await run.startRelaying();
      if (outcome) {
        onEnd(outcome);
        throw new NotPaidError();
      }
      paying.current = run;
    },
    onPriceDiffers: () => void dispatch(rewardsApi.endpoints.getRewardOffer.initiate(offer.id, FRESH)),
    onSequenceAccepted: (id) => paying.current?.noteSequence(id),
    onTransactionCompleted: (outcome) => paying.current?.noteRelayed(outcome),
    onTransactionsCompleted: () => end(),
    onTransactionsFailed: (_error, progress) => end(progress),
  };

  const render = () => (
    <FeeableAction
      key={id}
      id={id}
      entity={{ type: 'reward_offer_opt_in_payment', id: String(offer.id) }}
      configs={{
        shouldUpdateBalanceImmediately: true,
        price: offer.required_opt_in_payment?.amount,
        regenerateQuoteId: regenerateId,
        renderActive: () => <FormattedMessage {...messages.cta} />,
        isInactive: () => disabled,
      }}
      callbacks={callbacks}
    />
  );

  return { render };
}
