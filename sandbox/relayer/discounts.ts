import type { JournalEntry } from '../../platform/journal/types';
import { fields, Refusal } from '../server/endpoint';
import { steer } from '../server/steer';
import { flags } from '../wallet/config';
import { forEveryone } from '../wallet/endpoints';
import { accountState, worldState, type World } from '../world/World';

/** Discounted transactions, which every new user is given. */
interface Promotion {
  left: number;
  maximum: number;
  /** In percent. */
  percentage: number;
}

const promotions = accountState<Promotion>(() => ({ left: 3, maximum: 3, percentage: 50 }));
const NO_PROMOTION: Promotion = { left: 0, maximum: 0, percentage: 0 };

export const promotionOf = (world: World, accountId: string): Promotion =>
  flags(world).feature_meta_txns_discounts ? promotions(world, accountId) : NO_PROMOTION;

export const MOST_AD_VIEWS = 3;
/** In percent of the fee. */
const DISCOUNT_PER_AD = 25;

/** Ids of the ads that were watched, by quote. */
const watchedAds = worldState(() => new Map<string, Set<string>>());

export const adViewsOf = (world: World, quoteId: string): number =>
  Math.min(watchedAds(world).get(quoteId)?.size ?? 0, MOST_AD_VIEWS);

/** In percent. A promotion takes the place of ads. */
export const discountFor = ({ left, percentage }: Promotion, adViews: number): number =>
  left > 0 ? percentage : Math.min(adViews, MOST_AD_VIEWS) * DISCOUNT_PER_AD;

function countAd(world: World, adId: string, payload: unknown): void {
  const { quote_id } = fields<{ quote_id: string }>(readPayload(payload), 'quote_id');
  watchedAds(world).set(quote_id, new Set(watchedAds(world).get(quote_id)).add(adId));
}

/** Some apps encode the record once more than the address needs. */
function readPayload(payload: unknown): unknown {
  try {
    return JSON.parse(decodeURIComponent(String(payload)));
  } catch {
    throw new Refusal(422, 'invalid_payload');
  }
}

/** The ad network tells the server of each ad that was watched to its end. */
export const adCallbacks = [
  forEveryone('GET iron_source/callbacks', ({ world, query }) =>
    countAd(world, query.get('event_id') ?? '', query.get('custom_payload')),
  ),
];

interface WatchedAd {
  placement?: string;
  params?: { payload?: string };
}

/** Stands in for the ad network: the app's own stand-in notes in the journal which ads earned a reward. */
export function rewardAds(world: World, entries: JournalEntry[]): void {
  for (const { service, call, details } of entries) {
    const { placement, params } = (details ?? {}) as WatchedAd;
    if (service !== 'rewardedAds' || call !== 'rewarded' || !params?.payload) continue;
    const told = readPayload(params.payload) as Record<string, unknown>;
    if (told.quote_id) countAd(world, crypto.randomUUID(), params.payload);
    for (const feature of world.features) feature.payForAd?.(world, told, placement);
  }
}

export const promotionsControl = [
  steer(
    'PATCH promotions/:accountId',
    "a user's discounted transactions, which count while feature_meta_txns_discounts is on: {left?, maximum?, percentage?}",
    ({ world, parts, body }) =>
      Object.assign(promotions(world, parts.accountId), fields<Partial<Promotion>>(body)),
  ),
];
