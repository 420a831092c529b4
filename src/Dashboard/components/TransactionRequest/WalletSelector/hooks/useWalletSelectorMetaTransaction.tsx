/*
 * Builds the swipe control that approves a wallet selector request through the relayer.
 */
import { FormattedMessage } from 'react-intl';
import type { ComponentProps } from 'react';
import { RelayedApproval } from '../../RelayedApproval';

const messages = {
  cta: {
    id: 'Dashboard.components.TransactionRequest.WalletSelector.hooks.useWalletSelectorMetaTransaction.cta',
    defaultMessage: 'Swipe to approve',
  },
};

/**
 * Callers can't set the entity or the label: both are fixed here, and are given after the spread
 * options.
 */
type Options = Omit<ComponentProps<typeof RelayedApproval>, 'entity' | 'label'>;

/** The relayer finds the request by its hash id. */
export const useWalletSelectorMetaTransaction = (hashId: string, options: Options) => ({
  render: () => (
    <RelayedApproval
      {...options}
      entity={{ type: 'roziv_wallet_selector_linking_request', id: hashId }}
      label={<FormattedMessage {...messages.cta} />}
    />
  ),
});
