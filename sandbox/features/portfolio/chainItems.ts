import type { FeedEvent, FeedItem, Party } from '../../../src/Portfolio/store/feed/types';
import { roziv, rozivAmount } from '../../chain/holdings';
import { serviceAccounts } from '../../chain/serviceAccounts';
import { allTransfers, type Transfer } from '../../chain/transfers';
import { accountRecords } from '../../wallet/accountRecords';
import type { World } from '../../world/World';
import { payoutsContract, rewardIdsIn } from '../claimAll/payoutsContract';
import { writeTokenReward } from '../claimAll/tokenRewards';
import { jarsContract } from '../grow/jarsContract';
import { assetManager } from '../trade/assetManager';
import { exchange } from '../transactionRequests/exchange';

const { fees, hero, learn, polls, relayer, rewards, spin } = serviceAccounts;

export const toTimestamp = (time: number) => `${Math.floor(time)}000`;

/** Where people trade and swap. */
const exchanges = new Map([
  [assetManager.accountId, 'orderly'],
  [exchange.accountId, 'ref-finance'],
]);

/**
 * The jars go by their address, as on the real server; the maker's other accounts by its first word. A fee without a
 * transfer to stand under is a row of its own, which only its receiver's name can explain.
 */
export function toParty(world: World, account_id: string): Party {
  if (account_id === jarsContract.accountId) return { account_id, username: account_id };
  if ([fees, relayer].includes(account_id)) return { account_id, username: 'transaction_fee' };
  const username = accountRecords(world).get(account_id)?.username ?? exchanges.get(account_id);
  return { account_id, username: username ?? /^(\w+)\.roziv\.near$/.exec(account_id)?.[1] };
}

function describeReward(world: World, id: string): FeedEvent {
  const { cause_type, amount_human, state } = writeTokenReward(world, Number(id));
  if (cause_type === 'lesson_attempt')
    return { type: 'lesson_token_reward', resource: { state, amount_human } };
  if (cause_type === 'quest_progress')
    return { type: 'quest_token_reward', resource: { state, amount_human } };
  if (cause_type === 'wheel') return { type: 'wheel', resource: { reward: { amount_human } } };
  return { type: 'token_reward', resource: { state, amount_human, cause_type } };
}

/** The server knows its own accounts, and so what a transfer was for. */
function describe(world: World, { senderId, receiverId, amount: units, memo }: Transfer): FeedEvent[] {
  const amount = rozivAmount(units);
  const exchange = (received_currency: string): FeedEvent => ({
    type: 'hero_exchange',
    resource: { received_currency, received_amount: amount.human, paid_amount: amount.human },
  });

  if (senderId === payoutsContract.accountId && memo)
    return rewardIdsIn(memo).map((id) => describeReward(world, id));
  if (senderId === learn) return [{ type: 'roziv_reward', resource: { state: 'completed', amount } }];
  if (senderId === spin) return [{ type: 'wheel', resource: { reward: { amount_human: amount.human } } }];
  if (senderId === rewards) return [{ type: 'deposit', resource: { amount } }];
  if (senderId === hero) return [exchange('ROZIV')];
  if (receiverId === hero) return [exchange('BC')];
  if (receiverId === polls) return [{ type: 'poll_answer_fee', resource: { amount } }];
  if (receiverId === rewards) {
    return [{ type: 'redeemable_reward_purchase', resource: { state: 'completed', paid_roziv: amount } }];
  }
  return [
    {
      type: 'transfer',
      resource: { sender: toParty(world, senderId), receiver: toParty(world, receiverId), amount },
    },
  ];
}

/** Roziv that came or went on the chain, oldest first. A fee stands under the transfer that it paid for, if there is one. */
export function getChainItems(world: World, accountId: string): FeedItem[] {
  const ownTransactions = world.chain.history
    .filter(({ receipts }) => receipts.some(({ predecessorId }) => predecessorId === accountId))
    .map(({ hash }) => hash);
  /** The app's fee is part of the transaction; the relayer is paid in the one after. */
  const getPaidFor = ({ receiverId, transactionHash }: Transfer) => {
    if (receiverId === fees) return transactionHash;
    return receiverId === relayer ? ownTransactions[ownTransactions.indexOf(transactionHash) - 1] : undefined;
  };

  const items: FeedItem[] = [];
  const sentIn = new Map<string | undefined, FeedItem<'transfer'>['resource']>();
  for (const [index, transfer] of allTransfers(world).entries()) {
    const { symbol, senderId, receiverId, amount, time, transactionHash } = transfer;
    if (symbol !== 'ROZIV' || ![senderId, receiverId].includes(accountId)) continue;

    const paidFor = sentIn.get(getPaidFor(transfer));
    if (paidFor) {
      paidFor.fee_amount = rozivAmount(amount + roziv.toUnits(paidFor.fee_amount?.human ?? 0));
      continue;
    }
    for (const [part, event] of describe(world, transfer).entries()) {
      items.push({ ...event, id: `transfer-${index}-${part}`, timestamp: toTimestamp(time) });
      if (event.type === 'transfer' && senderId === accountId) sentIn.set(transactionHash, event.resource);
    }
  }
  return items;
}
