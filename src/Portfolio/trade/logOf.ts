import { MaxParamaterLength } from 'src/shared/analytics/analytics';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { serializeNearError } from 'src/utils/nearErrorHelpers';

/** What events tell of a failure. Those of the chain have passed through the store, which keeps no message of them. */
export function logOf(error: unknown): { log: string } {
  const failure = serializeNearError(error);
  const reason = failure && ('kind' in failure ? failure.kind.ExecutionError : failure.type);
  return { log: (reason ?? getErrorMessage(error)).slice(0, MaxParamaterLength) };
}
