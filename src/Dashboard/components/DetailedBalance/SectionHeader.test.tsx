/*
 * Checks the titles of feed sections against a frozen clock, first through formatSectionTitle
 * alone and then through the rendered header as the day changes. The clock is set once for all
 * tests, and the last one moves it on, so the table has to run before it.
 */
import { act, render } from '@testing-library/react';
import { RawIntlProvider } from 'react-intl';
import { appState } from 'platform/appState';
import { createAppIntl } from 'src/localisation/createAppIntl';
import type { FeedItem } from 'src/Portfolio/store/feed/types';
import { formatSectionTitle, SectionHeader } from './SectionHeader';

/**
 * A time without a zone is read as local time, which is also how date-fns decides what day it is.
 */
const seconds = (time: string) => new Date(time).getTime() / 1000;
/**
 * Without an end, ended_at is null, which stands for a pause that is still going on.
 */
const pause = (from: string, until?: string) => ({
  type: 'minting_pause',
  resource: { started_at: seconds(from), ended_at: until ? seconds(until) : null },
});

// Half past midnight, so 23:59 the day before is only 31 minutes ago and yet must read
// "Yesterday": calendar days count, not elapsed hours.
beforeAll(() => jest.useFakeTimers({ now: new Date('2025-03-10T00:30') }));
afterAll(() => jest.useRealTimers());

it.each([
  ['2025-03-10T00:01', { type: 'mint' }, 'Today'],
  ['2025-03-09T23:59', { type: 'mint' }, 'Yesterday'],
  ['2025-03-08T23:59', { type: 'mint' }, 'Mar 8, 2025'],
  ['2025-03-05T12:00', pause('2025-03-03T12:00', '2025-03-05T12:00'), 'Mar 3 - Mar 5, 2025'],
  ['2025-03-05T12:00', pause('2025-03-05T08:00', '2025-03-05T12:00'), 'Mar 5, 2025'],
  ['2025-03-05T12:00', pause('2024-12-30T12:00'), 'Dec 30, 2024 - Mar 10, 2025'],
  ['2025-03-05T12:00', { type: 'minting_pause' }, ''],
])('titles a section of %s that begins with %j', (time, first, text) => {
  // Section titles are timestamps in microseconds written as strings, hence seconds times 1e6.
  const section = { title: String(seconds(time) * 1e6), data: [first as FeedItem] };
  expect(formatSectionTitle(createAppIntl('en'), section)).toBe(text);
});

it('names another day when the app comes back after midnight', () => {
  const subscribe = jest.spyOn(appState, 'subscribe');
  const title = String(seconds('2025-03-10T00:01') * 1e6);
  const { container } = render(<SectionHeader section={{ title, data: [] }} />, {
    wrapper: ({ children }) => <RawIntlProvider value={createAppIntl('en')}>{children}</RawIntlProvider>,
  });
  expect(container.textContent).toBe('Today');
  jest.setSystemTime(new Date('2025-03-11T00:01'));
  // Calls the listener that the header registered, as if the app had become active. The section
  // stays the same, so only the clock can account for the new text.
  act(() => subscribe.mock.calls[0]![0]('active'));
  expect(container.textContent).toBe('Yesterday');
});
