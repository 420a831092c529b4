/*
 * Shows a request that is known by its hash id and lets the user approve it. One hook supplies the
 * rows and callbacks, and these go with the sheet's controls into a second hook, which supplies
 * the approving control.
 */
import type { RequestSheetControls } from '../RequestSheet';
import { TransactionRequest } from '../TransactionRequest';
import { withoutControls } from '../withoutControls';
import { useWalletSelectorMetaTransaction } from './hooks/useWalletSelectorMetaTransaction';
import { useWalletSelectorTransactionRequest } from './hooks/useWalletSelectorTransactionRequest';

/** A web app chooses its name: a longer one could tell a story of its own. */
const LONGEST_NAME = 60;

interface Props extends RequestSheetControls {
  hashId: string;
  requesterName: string;
}

export function WalletSelectorTransactionRequest({ hashId, requesterName, ...controls }: Props) {
  const { transactions, onClose, ...options } = useWalletSelectorTransactionRequest(
    requesterName,
    controls.close,
  );
  // The request's options are spread last, so they win over a control of the same name.
  const { render } = useWalletSelectorMetaTransaction(hashId, { ...controls, ...options });
  return (
    <TransactionRequest
      appDomain={withoutControls(requesterName).slice(0, LONGEST_NAME)}
      transactions={transactions}
      isRunning={controls.isRunning}
      renderAction={render}
      onClose={onClose}
    />
  );
}
