import { actions } from 'near-api-js';
import { TERA } from '../../chain/contract';
import { rozivToken } from '../../chain/contracts/rozivToken';
import { transaction, type Operations, type Order } from '../../relayer/operations';
import { fields, Refusal } from '../../server/endpoint';
import { termsOf, type HeldJar } from '../grow/interest';
import { approveJar, jarsState } from '../grow/jars';
import { idleJarsOf, jarsContract } from '../grow/jarsContract';

const GAS = 50n * TERA;

const callJars = (method: string, args = {}) =>
  transaction(jarsContract.accountId, actions.functionCall(method, args, GAS, 0n));

const allowsRefill = (jar: HeldJar) => termsOf(jar).allowsRestaking;

/** The relayer pays for no call that has nothing to work on. */
function ensureIdleJar({ world, user }: Order, code: string, fits: (jar: HeldJar) => boolean = () => true) {
  if (!idleJarsOf(jarsState(world), user.account_id, world.clock.now()).some(fits))
    throw new Refusal(422, code);
}

function stake({ world, user, entity }: Order<'jars_stake' | 'jars_withdraw_all_and_stake'>) {
  const { product_id, amount } = fields<typeof entity>(entity, 'product_id', 'amount');
  const { method, args } = approveJar(world, user.account_id, product_id, amount);
  return transaction(rozivToken.accountId, actions.functionCall(method, args, GAS, 1n));
}

const jarIdOf = ({ entity }: Order<'jars_restake' | 'jars_withdraw'>) =>
  fields<typeof entity>(entity, 'jar_id').jar_id;

export const operations: Operations = {
  jars_stake: (order) => [stake(order)],
  jars_claim_total: () => [callJars('claim_total')],
  jars_restake(order) {
    const jar_id = jarIdOf(order);
    ensureIdleJar(order, 'jar_not_restakable', (jar) => jar.id === jar_id && allowsRefill(jar));
    return [callJars('restake', { jar_id })];
  },
  jars_restake_all(order) {
    ensureIdleJar(order, 'no_restakable_jars', allowsRefill);
    return [callJars('restake_all')];
  },
  jars_withdraw(order) {
    const jar_id = jarIdOf(order);
    ensureIdleJar(order, 'jar_not_withdrawable', ({ id }) => id === jar_id);
    return [callJars('withdraw', { jar_id })];
  },
  jars_withdraw_all_and_stake(order) {
    ensureIdleJar(order, 'no_idle_jars');
    return [callJars('withdraw_all'), stake(order)];
  },
};
