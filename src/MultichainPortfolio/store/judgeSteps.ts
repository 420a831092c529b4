import type { RootState } from 'src/App/store/rootReducer';
import { getDeserialization, isRelayerFee } from 'src/shared/relayer/deserialization';
import { judgeRun, type RunEnd } from 'src/shared/relayer/judgeRun';
import { getQuoteById } from 'src/shared/relayer/metaSelectors';
import type { RunProgress } from 'src/shared/relayer/runQuote';

/** For operations of which the relayer alone knows the steps: they are done once all but the fee are. */
export function judgeSteps(state: RootState, quoteId: string, progress: RunProgress): RunEnd {
  const { paysFee } = getDeserialization(state);
  const transactions = getQuoteById(quoteId)(state)?.transactions ?? [];
  const steps = transactions.filter((transaction) => !paysFee(transaction)).length;
  const done = progress.completed.filter(({ transaction }) => !isRelayerFee(transaction)).length;
  return steps > 0 && done === steps ? 'done' : judgeRun(progress);
}
