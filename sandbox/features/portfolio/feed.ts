import type { FeedEvent, FeedItem, Party } from '../../../src/Portfolio/store/feed/types';
import { rozivAmount } from '../../chain/holdings';
import { serviceAccounts } from '../../chain/serviceAccounts';
import { allTransfers } from '../../chain/transfers';
import { Answer, endpoint, fields } from '../../server/endpoint';
import { accountRecords } from '../../wallet/accountRecords';
import { forUser } from '../../wallet/endpoints';
import { accountState, type World } from '../../world/World';
import { jarsContract } from '../grow/jarsContract';

const PAGE_SIZE = 20;

const recorded = accountState<FeedItem[]>(() => []);

const toTimestamp = (time: number) => `${Math.floor(time)}000`;

/** Puts what the chain doesn't tell into an account's feed. */
export function addToFeed(world: World, accountId: string, event: FeedEvent, time = world.clock.now()): void {
  const items = recorded(world, accountId);
  items.push({ ...event, id: `event-${items.length}`, timestamp: toTimestamp(time) });
}

/** The jars go by their address, as on the real server. */
export const toParty = (world: World, account_id: string): Party => ({
  account_id,
  username:
    account_id === jarsContract.accountId ? account_id : accountRecords(world).get(account_id)?.username,
});

/** Roziv that came or went on the chain. Fees are no entries of their own. */
function getTransfers(world: World, accountId: string): FeedItem[] {
  return allTransfers(world).flatMap(({ symbol, senderId, receiverId, amount, time }, index) => {
    const isListed =
      symbol === 'ROZIV' && [senderId, receiverId].includes(accountId) && receiverId !== serviceAccounts.fees;
    if (!isListed) return [];
    const resource = {
      sender: toParty(world, senderId),
      receiver: toParty(world, receiverId),
      amount: rozivAmount(amount),
    };
    return { id: `transfer-${index}`, type: 'transfer', timestamp: toTimestamp(time), resource };
  });
}

export const feed = [
  /** Newest first. A page is named by the item before it, so that new items shift nothing. */
  forUser('GET feed.json', ({ world, user, query }) => {
    const items = [...recorded(world, user.account_id), ...getTransfers(world, user.account_id)]
      .reverse()
      .sort((a, b) => Number(b.timestamp) - Number(a.timestamp));
    const start = items.findIndex(({ id }) => id === query.get('page')) + 1;
    const end = start + Number(query.get('per_page') ?? PAGE_SIZE);
    return new Answer(items.slice(start, end), { next_page: end < items.length ? items[end - 1]?.id : null });
  }),
];

export const feedControl = [
  endpoint('POST feed/:account', ({ world, parts, body }) => {
    const { agoMs = 0, ...event } = fields<FeedEvent & { agoMs?: number }>(body, 'type', 'resource');
    addToFeed(world, parts.account, event, world.clock.now() - agoMs);
  }),
];
