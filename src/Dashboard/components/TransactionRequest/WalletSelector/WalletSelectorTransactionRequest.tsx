import type { RequestSheetControls } from '../RequestSheet';
import { TransactionRequest } from '../TransactionRequest';
import { withoutControls } from '../withoutControls';
import { useWalletSelectorMetaTransaction } from './hooks/useWalletSelectorMetaTransaction';
import { useWalletSelectorTransactionRequest } from './hooks/useWalletSelectorTransactionRequest';

/** Of what a web app calls itself. More could tell a story of its own. */
const MOST_CHARACTERS = 60;

interface Props extends RequestSheetControls {
  hashId: string;
  requesterName: string;
}

export function WalletSelectorTransactionRequest({ hashId, requesterName, ...controls }: Props) {
  const { transactions, onClose, ...options } = useWalletSelectorTransactionRequest(
    requesterName,
    controls.close,
  );
  const { render } = useWalletSelectorMetaTransaction(hashId, { ...controls, ...options });
  return (
    <TransactionRequest
      appDomain={withoutControls(requesterName).slice(0, MOST_CHARACTERS)}
      transactions={transactions}
      isRunning={controls.isRunning}
      renderAction={render}
      onClose={onClose}
    />
  );
}
