/*
 * Builds relayer quotes for tests, with their transfers encoded as the app's own deserialization
 * schema expects. Amounts come in as whole tokens; fees are kept in both forms, while transfers
 * carry base units only.
 */
import { base64 } from '@scure/base';
import { serialize } from 'borsh';
import { FUNCTION_CALL, functionCall } from 'src/shared/relayer/deserialization';
import type { Quote, QuoteTransaction } from 'src/shared/relayer/metaApi';
import { getRozivAmount } from 'src/utils/amounts';
import type { DecimalValue, Units } from 'src/utils/decimal';

export const TOKEN_CONTRACT = 'token.roziv.near';

const units = (amount: DecimalValue) => getRozivAmount(amount).toString();
const amount = (human: DecimalValue) => ({ roziv: units(human), human: String(human) });

/** A transfer of Roziv. */
export function transfer(args: { receiver_id: string; amount: Units; memo?: string }): QuoteTransaction {
  // The NEP-141 standard wants a deposit of exactly one yoctoNEAR with `ft_transfer`.
  const call = {
    methodName: 'ft_transfer',
    args: [...new TextEncoder().encode(JSON.stringify(args))],
    gas: 14_000_000_000_000n,
    deposit: 1n,
  };
  // The leading byte tells the kind of action; the schema covers only what follows it.
  const action = Uint8Array.from([FUNCTION_CALL, ...serialize(functionCall, call)]);
  return { receiver_id: TOKEN_CONTRACT, actions: [base64.encode(action)] };
}

interface Options {
  /** What the quote moves besides its fee. */
  sent?: DecimalValue;
  /** The fee before discounts. */
  fullFee?: DecimalValue;
  /**
   * Defaults to `fullFee`, and `feeAfterNextAd` to this one: a `fee` of 0.5 alone gives 0.8, 0.5
   * and 0.5.
   */
  fee?: DecimalValue;
  feeAfterNextAd?: DecimalValue;
}

/** A quote for sending some Roziv, as the relayer makes it. */
export function createQuote({
  sent = 0,
  fullFee = '0.8',
  fee = fullFee,
  feeAfterNextAd = fee,
  ...fields
}: Options & Partial<Quote> = {}): Quote {
  // Needed before the quote is put together, because the memo of the fee's payment must name the
  // same id.
  const id = fields.id ?? 'e1a7c2d4';
  // This transfer comes last, and stands alone when `sent` is 0.
  const payment = { receiver_id: 'relayer.roziv.near', amount: units(fee), memo: `kv:r:gas_payment:${id}` };
  return {
    id,
    timestamp: Math.floor(Date.now() / 1000),
    ttl_sec: 30,
    transactions: [
      ...(Number(sent) > 0 ? [transfer({ receiver_id: 'maya.roziv.near', amount: units(sent) })] : []),
      transfer(payment),
    ],
    fee_subtotal: amount(fullFee),
    fee_total: amount(fee),
    fee_after_next_ad_view: amount(feeAfterNextAd),
    ad_views: 0,
    maximum_ad_views: 3,
    left_promo_discounts: 0,
    maximum_promo_discounts: 0,
    promo_discount_percentage: 0,
    token_balance: amount(0),
    tge_lockup_claimable_amount: amount(0),
    claim_contract_claimable_amount: amount(0),
    ...fields,
  };
}
