/*
 * Turns the app's jar orders into the transactions that the relayer sends. Most orders first look
 * through the jars in the world's state and are refused with a 422 when no idle jar fits, before a
 * transaction is built. Calls go to the current jar contract unless a single jar is found on the
 * earlier one; staking goes to the token contract instead.
 */
import { actions } from 'near-api-js';
import { TERA } from '../../chain/contract';
import { rozivToken } from '../../chain/contracts/rozivToken';
import { transaction, type Operations, type Order } from '../../relayer/operations';
import { fields, Refusal } from '../../server/endpoint';
import { termsOf, type HeldJar } from '../grow/interest';
import { approveJar, jarsState } from '../grow/jars';
import { earlierJarsContract, idleJarsOf, jarsContract } from '../grow/jarsContract';

const GAS = 50n * TERA;

/**
 * Attaches no deposit. The last argument needs only an account id, so either jar contract fits.
 */
const callJars = (method: string, args = {}, { accountId } = jarsContract) =>
  transaction(accountId, actions.functionCall(method, args, GAS, 0n));

const allowsRefill = (jar: HeldJar) => termsOf(jar).allowsRestaking;

/** Gives the contract that holds such an idle jar. The relayer pays for no call that has nothing to work on. */
function findHolder(
  { world, user }: Order,
  code: string,
  fits: (jar: HeldJar) => boolean = () => true,
  contracts = [jarsContract],
) {
  const now = world.clock.now();
  // The first match wins, so the order of `contracts` decides when more than one of them holds a
  // fitting jar.
  const holder = contracts.find((contract) =>
    idleJarsOf(jarsState(world, contract), user.account_id, now).some(fits),
  );
  if (!holder) throw new Refusal(422, code);
  return holder;
}

/**
 * Addressed to the token, because a jar opens only when tokens arrive with a message. The one
 * yoctoNEAR is what the token standard asks of a transfer.
 */
function stake({ world, user, entity }: Order<'jars_stake' | 'jars_withdraw_all_and_stake'>) {
  const { product_id, amount } = fields<typeof entity>(entity, 'product_id', 'amount');
  const { method, args } = approveJar(world, user.account_id, product_id, amount);
  return transaction(rozivToken.accountId, actions.functionCall(method, args, GAS, 1n));
}

function callForJar(
  order: Order<'jars_restake' | 'jars_withdraw'>,
  method: string,
  code: string,
  fits: (jar: HeldJar) => boolean = () => true,
) {
  const { jar_id } = fields<typeof order.entity>(order.entity, 'jar_id');
  // Compared strictly, so an id sent as text matches no jar. A jar with the right number that
  // doesn't fit the order is refused with the same code.
  const isMeant = (jar: HeldJar) => jar.id === jar_id && fits(jar);
  return callJars(method, { jar_id }, findHolder(order, code, isMeant, [jarsContract, earlierJarsContract]));
}

export const operations: Operations = {
  jars_stake: (order) => [stake(order)],
  jars_claim_total: () => [callJars('claim_total')],
  jars_restake: (order) => [callForJar(order, 'restake', 'jar_not_restakable', allowsRefill)],
  jars_restake_all(order) {
    // Called only for its refusal; the contract picks the jars itself.
    findHolder(order, 'no_restakable_jars', allowsRefill);
    return [callJars('restake_all')];
  },
  jars_withdraw: (order) => [callForJar(order, 'withdraw', 'jar_not_withdrawable')],
  jars_withdraw_all_and_stake(order) {
    // Withdrawing comes before staking, so that the principals it frees can go into the new jar.
    findHolder(order, 'no_idle_jars');
    return [callJars('withdraw_all'), stake(order)];
  },
};
