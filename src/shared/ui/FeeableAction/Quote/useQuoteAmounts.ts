import { useDeserialization } from 'src/shared/relayer/deserialization';
import type { Quote } from 'src/shared/relayer/metaApi';
import type { QuoteAmounts } from '../types';

/** What the quote's transactions pay to the relayer and what they move in all, as the user will sign it. */
export function useQuoteAmounts({ id, transactions }: Quote): QuoteAmounts {
  const { deserializeGasAmount, deserializeTotalAmount } = useDeserialization();
  return { gas: deserializeGasAmount(id, transactions), total: deserializeTotalAmount(transactions) };
}
