/*
 * Turns a "claim all" order into the transactions that carry it out. It reads from the chain's
 * head state what minted tokens, jar interest and held rewards have to pay, and adds one contract
 * call for each source that qualifies. The calls are only put together here: what is owed changes
 * when they are run.
 */
import { actions } from 'near-api-js';
import type { QuoteTransaction } from '../../../src/shared/relayer/metaApi';
import { storedBy, TERA } from '../../chain/contract';
import { claim } from '../../chain/contracts/claim';
import { rozivToken } from '../../chain/contracts/rozivToken';
import { transaction, type Order } from '../../relayer/operations';
import { fields, Refusal } from '../../server/endpoint';
import { jarsState } from '../grow/jars';
import { interestOf, jarsContract } from '../grow/jarsContract';
import { payoutMemo } from './payoutsContract';
import { waitingRewards } from './tokenRewards';

/**
 * Each call may burn up to 50 Tgas and attaches no deposit.
 */
const call = (contractId: string, method: string, args = {}) =>
  transaction(contractId, actions.functionCall(method, args, 50n * TERA, 0n));

/** One transaction for each source that has something to pay, if the user was shown that it has. */
export function claimEverything({ world, user, entity }: Order<'claim_all'>): QuoteTransaction[] {
  // What the app has shown its user.
  const shown = fields<typeof entity>(
    entity,
    'claim_contract_claimable_amount',
    'jars_contract_claimable_amount',
  );
  const { account_id } = user;
  const now = world.clock.now();
  const minted = claim.views.get_claimable_balance_for_account(
    storedBy(claim, world.chain.head.state),
    { account_id },
    { accountId: claim.accountId, now },
  );
  const interest = interestOf(jarsState(world), account_id, now);
  const rewards = waitingRewards(world, user);

  const transactions: QuoteTransaction[] = [];
  // Asks for both amounts to be other than zero, so that tokens which turned up after the app drew
  // its page are not claimed unseen. The fraud check holds back the minted tokens, but not the
  // interest below.
  if (user.fraud_check_passed && minted.available !== '0' && shown.claim_contract_claimable_amount !== '0') {
    transactions.push(call(claim.accountId, 'claim'));
  }
  if (interest.total !== '0' && shown.jars_contract_claimable_amount !== '0') {
    transactions.push(call(jarsContract.accountId, 'claim_total'));
  }
  // The order's fields hold no shown amount for rewards, so what waits now decides. The memo names
  // the rewards, and only those get paid.
  if (rewards.length > 0) {
    transactions.push(call(rozivToken.accountId, 'claim_rewards', { memo: payoutMemo(rewards) }));
  }
  if (transactions.length === 0) throw new Refusal(422, 'no_claimable_entities');
  return transactions;
}
