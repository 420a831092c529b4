/*
 * Builds the paged requests for the feed and the trade history. Each counts its own calls, so that
 * an answer can be marked when a newer first page has overtaken it.
 */
import { createApiThunk } from 'src/shared/api/apiThunk';
import { httpClient } from 'src/shared/api/httpClient';
import { path, type Path } from 'src/shared/api/path';
import type { FeedCursor, FeedItem, FeedPage, TradeHistoryItem } from './types';

export interface PageAnswer<Item> extends FeedPage<Item> {
  /** It came after a first page that was asked for later, and belongs to the list which that one has replaced. */
  isOvertaken: boolean;
}

function createPageRequest<Item>(name: `api/${string}`, url: Path) {
  let asked = 0;
  let newestFirstPage = 0;
  return createApiThunk<PageAnswer<Item>, { page?: FeedCursor; per_page?: number }>(name, async (params) => {
    const turn = ++asked;
    const { data: body } = await httpClient.get<FeedPage<Item>>(url, { params });
    // Throwing rejects the request, so no malformed page reaches the lists.
    if (!Array.isArray(body.data)) throw new Error('The answer is no page of a list');
    // `Math.max` keeps a late, older first page from lowering the mark.
    if (!params.page) newestFirstPage = Math.max(newestFirstPage, turn);
    // If page two was call 2 and a refresh, call 3, answers first, the mark is 3 and page two is
    // overtaken.
    return { ...body, isOvertaken: turn < newestFirstPage };
  });
}
export type PageRequest<Item> = ReturnType<typeof createPageRequest<Item>>;

export const getFeed = createPageRequest<FeedItem>('api/getFeed', path`/api/v1/feed.json`);

export const getTradeHistory = createPageRequest<TradeHistoryItem>(
  'api/getTradeHistory',
  path`/api/v1/portfolio/trade/history.json`,
);
