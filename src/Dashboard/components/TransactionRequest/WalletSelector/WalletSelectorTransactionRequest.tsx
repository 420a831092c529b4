import type { RequestSheetControls } from '../RequestSheet';
import { TransactionRequest } from '../TransactionRequest';
import { useWalletSelectorMetaTransaction } from './hooks/useWalletSelectorMetaTransaction';
import { useWalletSelectorTransactionRequest } from './hooks/useWalletSelectorTransactionRequest';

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
      appDomain={requesterName}
      transactions={transactions}
      isRunning={controls.isRunning}
      renderAction={render}
      onClose={onClose}
    />
  );
}
