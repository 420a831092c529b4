/*
 * Drives `useFeed` on a real store, with the client's `get` replaced by requests that stay open
 * until a test answers or fails them. A test thus picks the order in which answers arrive, and can
 * overlap two screens that share one stored list but page through it separately. The last case
 * checks only the grouping by day.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { httpClient } from 'src/shared/api/httpClient';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mapTransactionsToSectionsByDay } from '../store/feed/daySections';
import { useFeed } from './useFeed';

function setUp() {
  // Requests in the order they went out: the index that `answer` and `fail` take counts from 0
  // across all screens of a test.
  const asked: { page?: string; end: (answer: unknown) => void }[] = [];
  jest
    .spyOn(httpClient, 'get')
    .mockImplementation(
      (_url, config) =>
        new Promise((end) => asked.push({ page: (config?.params as { page?: string }).page, end })),
    );
  const store = createWalletStore({});
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return {
    /** Lets a screen do something, and the request that follows go out. */
    run: (action: () => unknown) => act(async () => void action()),
    async open() {
      const { result } = renderHook(useFeed, { wrapper });
      await act(async () => {});
      return result;
    },
    answer: (index: number, ids: string[], next_page: string | null) =>
      act(async () =>
        asked[index]?.end({ data: { data: ids.map((id) => ({ id, timestamp: '1' })), meta: { next_page } } }),
      ),
    // Resolving with a rejected promise rejects the open request, so only its `end` has to be
    // kept.
    fail: (index: number) => act(async () => asked[index]?.end(Promise.reject(new Error('Network Error')))),
    pages: () => asked.map(({ page }) => page),
    stored: () => store.getState().feed.items.map(({ id }) => id),
  };
}

afterEach(() => jest.restoreAllMocks());

it('asks for one page at a time, stops at a failure until a refresh, and ends with the last page', async () => {
  const { run, open, answer, fail, pages, stored } = setUp();
  const feed = await open();
  // Ignored, since the request made on opening still runs. The next one recorded is page "2".
  await run(feed.current.refresh);
  await answer(0, ['a'], '2');
  await run(feed.current.load);
  await fail(1);
  await run(feed.current.load);
  expect([pages(), stored()]).toEqual([['', '2'], ['a']]);

  await run(feed.current.refresh);
  await answer(2, ['new'], '2');
  await run(feed.current.load);
  await answer(3, ['a'], null);
  await run(feed.current.load);
  // A refresh sends no page, hence `undefined`, while opening sends "". The last page left a null
  // cursor, so the final load adds no fifth request.
  expect([pages(), stored()]).toEqual([
    ['', '2', undefined, '2'],
    ['new', 'a'],
  ]);
});

it('keeps the pages of one screen when the first page of an earlier one comes late', async () => {
  const { run, open, answer, stored } = setUp();
  await open();
  const later = await open();
  // Index 1 is the later screen's first page. The earlier screen's, index 0, stays open until two
  // pages are stored.
  await answer(1, ['a'], '2');
  await run(later.current.load);
  await answer(2, ['b'], '3');
  await answer(0, ['a'], '2');
  expect(stored()).toEqual(['a', 'b']);
});

it('pages on from the stored list when another screen has replaced it', async () => {
  const { run, open, answer, pages, stored } = setUp();
  const feed = await open();
  await answer(0, ['a'], '2');
  await run(feed.current.load);
  await answer(1, ['b'], null);

  const other = await open();
  await answer(2, ['a'], '2');
  // The other screen's first page has put the cursor back from null to "2", so this screen can
  // load again.
  await run(feed.current.load);
  await answer(3, ['b'], '3');
  expect(stored()).toEqual(['a', 'b']);

  // Asked for before the list is replaced, or meanwhile.
  await run(feed.current.load);
  // Requests 4 to 6 overlap. Page "3" is answered before the refresh and leads on to "4", but the
  // answer to "4" comes after the list was replaced, so "d" is dropped.
  await run(other.current.refresh);
  await answer(4, ['c'], '4');
  await run(feed.current.load);
  await answer(5, ['a'], '2');
  await answer(6, ['d'], null);
  expect(stored()).toEqual(['a']);

  // Under the same number, the page now begins with another entry.
  await run(feed.current.load);
  await run(other.current.refresh);
  // The cursor is "2" before and after this answer, so an equal cursor alone doesn't prove that
  // "b" belongs to the new list.
  await answer(8, ['new'], '2');
  await answer(7, ['b'], '3');
  expect(stored()).toEqual(['new']);
  expect(pages()).toEqual(['', '2', '', '2', '3', undefined, '4', '2', undefined]);
});

it('begins a section at local midnight', () => {
  // Month 6 is July. The first two are two minutes apart but on different days; the last two are
  // almost sixteen hours apart and share one.
  const [late, night, morning] = [
    [10, 0, 1],
    [9, 23, 59],
    [9, 8, 0],
  ].map(([day, hours, minutes]) => ({ timestamp: `${new Date(2026, 6, day, hours, minutes).getTime()}000` }));
  expect(mapTransactionsToSectionsByDay([late!, night!, morning!])).toEqual([
    { title: late?.timestamp, data: [late] },
    { title: night?.timestamp, data: [night, morning] },
  ]);
});
