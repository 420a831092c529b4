/** What the relayer can run. Each feature sends its own fields beside the type. */
export const META_TRANSACTION_ENTITY_TYPES = [
  'custom_transaction_sequence',
  'steps_claim',
  'jars_stake',
  'jars_claim_total',
  'jars_restake',
  'jars_restake_all',
  'jars_withdraw',
  'jars_withdraw_all_and_stake',
  'reward_offer_opt_in_payment',
  'reward_purchase',
  'poll_answer',
  'claim_all',
  'ai_question',
  'tge_lockup_claim',
  'nep141_transfer',
  'multichain/evm/transfer_request',
  'multichain/evm/erc20_transfer_request',
  'multichain/chain_key_token_setup',
  'token_reward_claim_payment',
  'roziv_wallet_selector_linking_request',
  'remove_magic_key',
  'add_seed_phrase',
  'remove_seed_phrase',
] as const;
export type MetaTransactionEntityType = (typeof META_TRANSACTION_ENTITY_TYPES)[number];

/** One operation to quote and run. */
export interface Entity {
  type: MetaTransactionEntityType;
  id?: string;
  [field: string]: unknown;
}
