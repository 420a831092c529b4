import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';

/** Asks the relayer for what an earlier run left unfinished, so that screens can offer to finish or cancel it. */
export const usePendingTransactions = (): void =>
  useRefreshWhileSignedIn(useMetaTransactions().pending.fetch);
