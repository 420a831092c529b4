/*
 * Feeds ShownPage with starts and finishes in the order of either system, and checks which page it
 * names as running and when it keeps the asking one back. The last test checks which addresses
 * goTo and isBrowsing let through.
 */
import { goTo, isBrowsing, ShownPage } from './ShownPage';

const [partner, thief] = ['https://swap.example/', 'https://thief.example/'];

describe('the page that speaks', () => {
  const read = (isAndroid: boolean, events: [step: 'start' | 'finish', url: string][]) => {
    const page = new ShownPage(isAndroid);
    events.forEach(([step, url]) => page[step](url));
    return page.url;
  };

  // Each row holds the expected address and the events before it. In the second, the pool page
  // replaces the first one because both have the same host. In the last, the second start of the
  // partner only moves it behind the thief: two hosts remain, so nothing is named.
  it.each([
    [partner, [['start', partner]]],
    [
      `${partner}pool`,
      [
        ['start', partner],
        ['finish', partner],
        ['start', `${partner}pool`],
      ],
    ],
    [
      thief,
      [
        ['finish', partner],
        ['start', thief],
        ['finish', thief],
      ],
    ],
    // One still runs while the other is on its way, or has failed to come.
    [
      undefined,
      [
        ['finish', thief],
        ['start', partner],
      ],
    ],
    // It has come and goes on loading, while it calls for the other one.
    [
      undefined,
      [
        ['finish', partner],
        ['start', thief],
        ['start', partner],
      ],
    ],
  ] as [string | undefined, ['start' | 'finish', string][]][])('is %s on iOS after %j', (expected, events) =>
    expect(read(false, events)).toBe(expected),
  );

  // On Android a start replaces the whole list and a finish is ignored, so the partner's late
  // finish leaves the thief in place.
  it('is the last that has started on Android, whatever was given up since', () =>
    expect(
      read(true, [
        ['start', partner],
        ['finish', partner],
        ['start', thief],
        ['finish', partner],
      ]),
    ).toBe(thief));

  it('is not told when another one turns out to have come', async () => {
    const page = new ShownPage(true);
    page.start(partner);
    // getAsking notes the page before its first wait, so the start below falls into that wait.
    const asking = page.getAsking();
    page.start(`${partner}pool`);
    // The host is the same, so it doesn't count as a move, and the address noted at the time of
    // asking is given.
    expect(await asking).toBe(partner);

    const asked = page.getAsking();
    page.start(thief);
    expect(await asked).toBeUndefined();
  });
});

it('new windows lead to web pages only, and their address stays a text', () => {
  expect(goTo('javascript:alert(1)')).toBeUndefined();
  expect(goTo('roziv://send')).toBeUndefined();
  const window = { location: '' };
  // The quote would end the script's string if it weren't escaped, and the code after it would
  // then add `stolen` to the window.
  const address = 'https://swap.example/"; window.stolen = 1; "\u2028';
  new Function('window', goTo(address)!)(window);
  expect(window).toEqual({ location: address });
  expect(['tel:1', 'intent://x', partner, 'about:blank'].map(isBrowsing)).toEqual([false, false, true, true]);
});
