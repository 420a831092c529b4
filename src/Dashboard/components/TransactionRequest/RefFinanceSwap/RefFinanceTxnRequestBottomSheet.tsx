import { RequestSheet, type RequestSheetControls } from '../RequestSheet';
import { TransactionRequest } from '../TransactionRequest';
import { useRefFinanceSwapTransactionRequest } from './hooks/useRefFinanceSwapTransactionRequest';

export interface SwapRequest {
  /** The instructions as the page sent them, still encoded. */
  instructions: string;
  /** The host of the page that asks. */
  host: string;
}

interface Props {
  /** The newest one. The same object is the same request. */
  request?: SwapRequest;
  onClosed: (request: SwapRequest) => void;
}

/** Has the user approve what the page in the swap screen asks for. @shared */
export const RefFinanceTxnRequestBottomSheet = ({ request, onClosed }: Props) => (
  <RequestSheet request={request} onClosed={onClosed}>
    {({ instructions, host }, controls) => (
      <RefFinanceSwapTransactionRequest encodedInstructions={instructions} host={host} {...controls} />
    )}
  </RequestSheet>
);

interface RequestProps extends RequestSheetControls {
  encodedInstructions: string;
  host: string;
}

function RefFinanceSwapTransactionRequest({ encodedInstructions, host, ...controls }: RequestProps) {
  const { transactions, renderAction, handleClose } = useRefFinanceSwapTransactionRequest(
    encodedInstructions,
    controls,
  );
  return (
    <TransactionRequest
      appDomain={host}
      transactions={transactions}
      isRunning={controls.isRunning}
      renderAction={renderAction}
      onClose={handleClose}
    />
  );
}
