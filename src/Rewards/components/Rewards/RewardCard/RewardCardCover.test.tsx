/*
 * Checks which tag the cover shows for a status, a draw date and a caption, with the clock held
 * still.
 */
import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createWalletStore } from 'src/testing/createWalletStore';
import { Phone } from 'src/testing/Phone';
import { RewardCardCover } from './RewardCardCover';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-07-10T01:00:00Z') }));
afterEach(() => jest.useRealTimers());

// Ages count calendar days, not spans of 24 hours: a draw two hours before the clock, but on the
// previous date, is "1d ago". An empty caption gives way to the date.
it.each([
  ['available', '2026-07-20T23:30:00Z', '', 'Draw on July 20'],
  ['coming_soon', '2026-07-20T23:30:00Z', 'Opens soon', 'Opens soon'],
  ['available', undefined, undefined, undefined],
  ['winner', '2026-07-10T00:10:00Z', 'Opens soon', 'Expired today'],
  ['expired', '2026-07-09T23:00:00Z', undefined, 'Expired 1d ago'],
  ['loser', '2026-07-06T23:00:00Z', undefined, 'Expired 4d ago'],
  ['expired', '2026-05-31T01:00:00Z', undefined, 'Expired 1m ago'],
  ['expired', undefined, 'Opens soon', undefined],
] as const)(
  'tags a draw that is %s, dated %s, with the caption %j: %s',
  (status, prizedrawAt, caption, text) => {
    render(
      <Provider store={createWalletStore({})}>
        <Phone>
          <RewardCardCover
            imageUrl="https://pictures.example/cover.webp"
            {...{ status, prizedrawAt, caption }}
          />
        </Phone>
      </Provider>,
    );
    // An expected undefined means that there is no tag at all.
    expect(screen.queryByTestId('tagText')?.textContent).toBe(text);
  },
);
