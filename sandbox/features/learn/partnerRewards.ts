import { FungibleToken, NEAR } from 'near-api-js/tokens';
import { actions } from 'near-api-js';
import type { GrantedReward } from '../../../src/Learn/store/records';
import type { AccountRecord } from '../../../src/shared/api/appApi';
import { ensure, storedBy, TERA, type CallContext, type Contract } from '../../chain/contract';
import { tokens } from '../../chain/contracts';
import { roziv } from '../../chain/holdings';
import { sendAs, serviceAccounts } from '../../chain/serviceAccounts';
import { transfersTo } from '../../chain/transfers';
import { Refusal } from '../../server/endpoint';
import { flags } from '../../wallet/config';
import { accountState, type World } from '../../world/World';

interface PartnerReward {
  owner: string;
  /** In upper case. */
  symbol: string;
  amount: bigint;
  isPaid: boolean;
}

/** When a user has asked for a reward, by its id. The fee is to follow, if there is one. */
const askedFor = accountState(() => new Map<number, number>());

interface State {
  /** A reward's id is its place, counted from 1. */
  rewards: PartnerReward[];
}

/** What a direct claim costs, in whole Roziv. */
const getClaimFee = (world: World) => Number(flags(world).feature_learn_claim_fee ?? 0.1);
/** How long after its fee a direct claim brings the reward. */
const PAYS_AFTER = 3000;

/** Nothing for NEAR, which is no contract's. */
export const findToken = (name: string) =>
  tokens.find(({ metadata }) => metadata.symbol === name.toUpperCase());

function pay({ rewards }: State, id: number, owner: string, context: CallContext) {
  const reward = rewards[id - 1];
  ensure(reward?.owner === owner && !reward.isPaid, `Reward ${id} is not owed`);
  reward.isPaid = true;
  const token = findToken(reward.symbol);
  if (!token) return context.pay(owner, reward.amount);
  const transfer = { receiver_id: owner, amount: String(reward.amount), memo: getMemo(id) };
  return context.call(token.accountId, 'ft_transfer', transfer, { deposit: 1n });
}

/** Holds what partners pay for lessons. */
export const partnerPayouts = {
  accountId: 'lessons.partners.near',
  initialState: (): State => ({ rewards: [] }),
  views: {},
  changes: {
    /** Whoever has earned it calls this. */
    claim: (state: State, { id }: { id: number }, context: CallContext) =>
      pay(state, id, context.predecessorId, context),
    pay_out(state: State, { id, owner }: { id: number; owner: string }, context: CallContext) {
      ensure(context.predecessorId === serviceAccounts.learn, 'Only the maker pays rewards out');
      return pay(state, id, owner, context);
    },
  },
} satisfies Contract<State>;

const getMemo = (id: number) => `lesson_reward:${id}`;
const allRewards = ({ chain }: World) => storedBy(partnerPayouts, chain.head.state).rewards;

/** Sets tokens aside for somebody who has passed a quiz. Gives the reward's id. */
export function grantPartnerReward(world: World, owner: string, currency: string, amount: string): number {
  const symbol = currency.toUpperCase();
  const token = findToken(symbol);
  const units = (token ? new FungibleToken(token.accountId, token.metadata) : NEAR).toUnits(amount);
  world.chain.change((state) => {
    storedBy(partnerPayouts, state).rewards.push({ owner, symbol, amount: units, isPaid: false });
    if (!token) state.get(partnerPayouts.accountId)!.amount += units;
    else {
      const { balances } = storedBy(token, state);
      const held = balances.get(partnerPayouts.accountId) ?? 0n;
      balances.set(partnerPayouts.accountId, held + units);
    }
  });
  return allRewards(world).length;
}

/** When a direct claim was complete: its fee has arrived, or it costs nothing. */
function findClaimTime(world: World, user: AccountRecord, id: number): number | undefined {
  const fee = getClaimFee(world);
  if (fee === 0) return askedFor(world, user.account_id).get(id);
  return transfersTo(world, user.system_accounts.learn_account_address).find(
    ({ symbol, senderId, memo, amount }) =>
      symbol === 'ROZIV' &&
      senderId === user.account_id &&
      memo === getMemo(id) &&
      amount >= roziv.toUnits(String(fee)),
  )?.time;
}

export function writePartnerReward(
  world: World,
  user: AccountRecord,
  id: number,
  amount: string,
): GrantedReward {
  const reward = allRewards(world)[id - 1]!;
  const getState = () => {
    if (reward.isPaid) return 'completed';
    if (findClaimTime(world, user, id)) return 'claiming';
    return askedFor(world, user.account_id).has(id) ? 'pending' : 'pending_user_action';
  };
  return {
    id,
    state: getState(),
    amount_human: amount,
    token_name: reward.symbol.toLowerCase(),
    memo: getMemo(id),
    reward_delayed: true,
  };
}

export function askForReward(world: World, user: AccountRecord, id: number): void {
  const asked = askedFor(world, user.account_id);
  if (asked.has(id)) throw new Refusal(422, 'already_claimed');
  asked.set(id, world.clock.now());
}

/** Pays the rewards whose claim was complete some seconds ago. */
export function payDueRewards(world: World, user: AccountRecord): void {
  allRewards(world).forEach(({ owner, isPaid }, index) => {
    const id = index + 1;
    if (owner !== user.account_id || isPaid) return;
    const claimedAt = findClaimTime(world, user, id);
    if (!claimedAt || world.clock.now() < claimedAt + PAYS_AFTER) return;
    const payment = actions.functionCall('pay_out', { id, owner }, 100n * TERA, 0n);
    sendAs(world.chain, serviceAccounts.learn, partnerPayouts.accountId, [payment]);
  });
}
