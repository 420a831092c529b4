import { NearSwap } from 'src/Portfolio/components/RefFinance/NearSwap/NearSwap';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { useMetadata } from 'src/shared/hooks/useMetadata';
import { getHumanAmount, NEAR_DECIMALS } from 'src/utils/amounts';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { readAction, type RequestedTransaction } from '../../instructions';
import type { RequestSheetControls } from '../../RequestSheet';

const GAS_PRICE = 10n ** 8n;

/** The gas as pages ask for it: by the first action of each transaction. */
const getGas = (transactions: readonly RequestedTransaction[]): bigint =>
  transactions.reduce((sum, { actions: [first] }) => {
    const action = first && readAction(first);
    return action?.type === 'FunctionCall' ? sum + action.gas : sum;
  }, 0n);

interface Options extends RequestSheetControls {
  onStarted: () => void;
  onCompleted: (hash?: string) => void;
  onFailed: (error: unknown, done: number) => void;
}

/** The user's own key signs, and the user pays the gas. */
export function useRefFinanceNearSwap(
  transactions: readonly RequestedTransaction[],
  { isRunning, begin, end, close, onStarted, onCompleted, onFailed }: Options,
) {
  const decimals = useMetadata(TokenSymbol.NEAR)?.decimals ?? NEAR_DECIMALS;
  const start = () => {
    const hasBegun = begin();
    if (hasBegun) onStarted();
    return hasBegun;
  };
  const fail = (error: unknown, done: number) => {
    onFailed(error, done);
    // What was carried out must not be offered again.
    if (done > 0 || isUnknownOutcome(error)) close();
    else end();
  };

  return {
    render: () => (
      <NearSwap
        transactions={transactions}
        gasFee={getHumanAmount(getGas(transactions) * GAS_PRICE, decimals).toString()}
        loading={isRunning}
        onStart={start}
        onSuccess={(hashes) => onCompleted(hashes.at(-1))}
        onFailure={fail}
      />
    ),
  };
}
