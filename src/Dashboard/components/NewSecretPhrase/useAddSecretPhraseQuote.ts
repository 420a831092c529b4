import { useIsFocused } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { useState } from 'react';
import { random } from 'platform/random';
import { metaApi, type QuoteRequest } from 'src/shared/relayer/metaApi';
import { BALANCE_DECIMAL_PLACES, useBalances } from 'src/shared/ui/FeeableAction/useBalances';

/** What adding a phrase would cost. Asked only while the screen is in front, and never under the id of the payment. */
export function useAddSecretPhraseQuote(publicKey?: string) {
  const [id] = useState(() => random.uuid());
  const isInFront = useIsFocused();
  const { balances, reading } = useBalances(BALANCE_DECIMAL_PLACES);
  const request = (public_key: string): QuoteRequest => ({
    entity: { type: 'add_seed_phrase', public_key },
    token_balance: balances.liquid,
    tge_lockup_claimable_amount: balances.tgeLockup,
    claim_contract_claimable_amount: balances.claim,
  });
  const { data: quote, isError } = metaApi.useGetQuoteByIdQuery(
    publicKey && isInFront && reading.isKnown ? { id, data: request(publicKey) } : skipToken,
  );
  return { quote, isError: isError && isInFront, balance: reading };
}
