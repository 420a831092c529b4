import type { RootState } from 'src/App/store/rootReducer';
import { findsPurpose } from 'src/shared/relayer/addedClaim';
import { isRelayerFee } from 'src/shared/relayer/deserialization';
import { judgeRun, type RunEnd } from 'src/shared/relayer/judgeRun';
import { getQuoteById, getQuotedEntity } from 'src/shared/relayer/metaSelectors';
import type { RunProgress } from 'src/shared/relayer/runQuote';

/** For operations of which the relayer alone knows the steps: they are done once all but the fee are. */
export function judgeSteps(state: RootState, quoteId: string, progress: RunProgress): RunEnd {
  const quote = getQuoteById(quoteId)(state);
  const entity = getQuotedEntity(quoteId)(state);
  const steps = quote && entity ? quote.transactions.filter(findsPurpose(state, entity.type)).length : 0;
  const done = progress.completed.filter(({ transaction }) => !isRelayerFee(transaction)).length;
  return steps > 0 && done === steps ? 'done' : judgeRun(progress);
}
