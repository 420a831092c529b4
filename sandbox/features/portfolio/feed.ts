/*
 * Keeps the events that the chain doesn't tell, merges them with the rows read from the chain and
 * serves the result in pages. Events are stored in the order they were added and sorted by time on
 * each read, so an entry may be added with any past date.
 */
import type { FeedEvent, FeedItem } from '../../../src/Portfolio/store/feed/types';
import { Answer, fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { accountState, type World } from '../../world/World';
import { getChainItems, toTimestamp } from './chainItems';

const PAGE_SIZE = 20;

const recorded = accountState<FeedItem[]>(() => []);

/** Puts what the chain doesn't tell into an account's feed. */
export function addToFeed(world: World, accountId: string, event: FeedEvent, time = world.clock.now()): void {
  // The list only grows, so its length gives each entry an id that stays valid as a page name.
  const items = recorded(world, accountId);
  items.push({ ...event, id: `event-${items.length}`, timestamp: toTimestamp(time) });
}

/** Newest first. */
export const listFeed = (world: World, accountId: string): FeedItem[] =>
  [...recorded(world, accountId), ...getChainItems(world, accountId)]
    .reverse()
    .sort((a, b) => Number(b.timestamp) - Number(a.timestamp));

export const feed = [
  /** A page is named by the item before it, so that new items shift nothing. */
  forUser('GET feed.json', ({ world, user, query }) => {
    const items = listFeed(world, user.account_id);
    // Without a page, findIndex gives -1 and the start is 0; an unknown id also leads to the first
    // page.
    const start = items.findIndex(({ id }) => id === query.get('page')) + 1;
    const end = start + Number(query.get('per_page') ?? PAGE_SIZE);
    // With 45 items, the first page holds items 0 to 19 and names item 19; the page from 40 on
    // ends past the list and gives null.
    return new Answer(items.slice(start, end), { next_page: end < items.length ? items[end - 1]?.id : null });
  }),
];

export const feedControl = [
  steer(
    'POST feed/:account',
    'an entry in the history that the chain does not tell: {type, resource, agoMs?}',
    ({ world, parts, body }) => {
      // Takes agoMs out, so that it sets the date and isn't stored with the event.
      const { agoMs = 0, ...event } = fields<FeedEvent & { agoMs?: number }>(body, 'type', 'resource');
      addToFeed(world, parts.account, event, world.clock.now() - agoMs);
    },
  ),
];
