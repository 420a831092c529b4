import { deserialize, serialize } from 'borsh';
import { actions, SCHEMA, type Action } from 'near-api-js';
import type { AccountRecord } from '../../src/shared/api/appApi';
import type { Entity, MetaTransactionEntityType } from '../../src/shared/relayer/entityTypes';
import type { QuoteTransaction } from '../../src/shared/relayer/metaApi';
import { TERA } from '../chain/contract';
import { lockup } from '../chain/contracts/lockup';
import { fields, Refusal } from '../server/endpoint';
import type { World } from '../world/World';

export interface Order<Type extends MetaTransactionEntityType = MetaTransactionEntityType> {
  world: World;
  user: AccountRecord;
  /** The entity as it came: `fields` reads it. */
  entity: Entity<Type>;
}

type Build<Type extends MetaTransactionEntityType> = (order: Order<Type>) => QuoteTransaction[];

/** What the relayer runs for each kind of operation, without the fee. */
export type Operations = { [Type in MetaTransactionEntityType]?: Build<Type> };

/** Writes actions for one receiver in the form in which quotes carry them. */
export const transaction = (receiver_id: string, ...list: Action[]): QuoteTransaction => ({
  receiver_id,
  actions: list.map((action) => Buffer.from(serialize(SCHEMA.Action, action)).toString('base64')),
});

const readTransaction = ({ receiver_id, actions: texts }: QuoteTransaction) => ({
  receiverId: receiver_id,
  actions: texts.map((text) => deserialize(SCHEMA.Action, Buffer.from(text, 'base64')) as Action),
});

/** A transfer as token contracts take it: with one yoctoNEAR, which the relayer pays. */
export const ftTransfer = (args: { receiver_id: string; amount: string; memo?: string }): Action =>
  actions.functionCall('ft_transfer', args, 14n * TERA, 1n);

function transferToken({ world, user, entity }: Order<'nep141_transfer'>): QuoteTransaction[] {
  const order = fields<typeof entity>(entity, 'receiver_id', 'nep141_receiver_id', 'nep141_amount');
  const { receiver_id: token, nep141_receiver_id: receiver, nep141_amount: amount } = order;
  // The chain's own coin has no contract.
  if (token === 'near') {
    if (!/^[1-9]\d*$/.test(amount)) throw new Refusal(422, 'invalid_amount');
    const held = world.chain.head.state.get(user.account_id)?.amount ?? 0n;
    if (held < BigInt(amount)) throw new Refusal(422, 'insufficient_balance');
    return [transaction(receiver, actions.transfer(BigInt(amount)))];
  }
  const ask = (method: string, args: object) =>
    world.chain.view(token, method, Buffer.from(JSON.stringify(args)));

  const transfer = ftTransfer({ receiver_id: receiver, amount, memo: order.nep141_memo });
  if (ask('storage_balance_of', { account_id: receiver })) return [transaction(token, transfer)];
  const { min } = ask('storage_balance_bounds', {}) as { min: string };
  const registration = actions.functionCall(
    'storage_deposit',
    { account_id: receiver },
    30n * TERA,
    BigInt(min),
  );
  return [transaction(token, registration, transfer)];
}

const claimLockups = transaction(lockup.accountId, actions.functionCall('claim', {}, 100n * TERA, 0n));

/** These are run as the user or a page has asked for them. */
const UNPREPARED: MetaTransactionEntityType[] = [
  'tge_lockup_claim',
  'custom_transaction_sequence',
  'roziv_wallet_selector_linking_request',
];

/** With a claim of the released lock-ups before them, if these transactions succeed only then. */
export function prepare(
  { world, user, entity }: Order,
  transactions: QuoteTransaction[],
): QuoteTransaction[] {
  const prepared = [claimLockups, ...transactions];
  const wouldSucceed = (list: QuoteTransaction[]) =>
    world.chain.wouldSucceed(user.account_id, list.map(readTransaction));
  const isNeeded = !UNPREPARED.includes(entity.type) && !wouldSucceed(transactions) && wouldSucceed(prepared);
  return isNeeded ? prepared : transactions;
}

/** The operations that need no state of the server. A feature brings its own; until then the server refuses to quote them. */
const operations: Operations = {
  custom_transaction_sequence: ({ entity }) => fields<typeof entity>(entity, 'transactions').transactions,
  nep141_transfer: transferToken,
  tge_lockup_claim: () => [claimLockups],
};

export function transactionsFor(order: Order): QuoteTransaction[] {
  const tables = [...order.world.features.map((feature) => feature.operations), operations];
  const builds = tables.map((table) => table?.[order.entity.type]);
  const build = builds.find(Boolean) as Build<MetaTransactionEntityType> | undefined;
  if (!build) throw new Refusal(422, 'unknown_entity', `Nothing is known of ${order.entity.type}`);
  return build(order);
}
