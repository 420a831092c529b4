import { useEffect, useState, type ComponentProps } from 'react';
import { FormattedMessage } from 'react-intl';
import type { QuoteTransaction } from 'src/shared/relayer/metaApi';
import { createAction, MOST_RELAYED_GAS } from '../../createAction';
import type { RequestedTransaction } from '../../instructions';
import { RelayedApproval } from '../../RelayedApproval';

const messages = {
  cta: {
    id: 'Dashboard.components.TransactionRequest.RefFinanceSwap.hooks.useRefFinanceSwapMetaTxn.cta',
    defaultMessage: 'Swipe to approve',
  },
};

type Options = Omit<ComponentProps<typeof RelayedApproval>, 'entity' | 'label' | 'shown'>;

async function build(requested: readonly RequestedTransaction[]): Promise<QuoteTransaction[]> {
  const client = await import('src/shared/chain/client');
  return requested.map(({ receiverId, actions }) => ({
    receiver_id: receiverId,
    actions: actions.map((action) =>
      client.serializeNearAction(createAction(client, action, MOST_RELAYED_GAS)),
    ),
  }));
}

/** The relayer gets the very actions that the page has asked for, and pays their gas. */
export function useRefFinanceSwapMetaTxn(requested: readonly RequestedTransaction[], options: Options) {
  const [transactions, setTransactions] = useState<QuoteTransaction[]>();
  useEffect(() => {
    // What can't be built is never quoted.
    void build(requested).then(setTransactions, () => undefined);
  }, [requested]);

  return {
    render: () =>
      transactions && (
        <RelayedApproval
          {...options}
          entity={{ type: 'custom_transaction_sequence', transactions }}
          shown={transactions}
          label={<FormattedMessage {...messages.cta} />}
        />
      ),
  };
}
