import { goTo, isBrowsing, ShownPage } from './ShownPage';

const [partner, thief] = ['https://swap.example/', 'https://thief.example/'];

describe('the page that speaks', () => {
  const read = (...reports: [url: string, loading: boolean][]) => {
    const page = new ShownPage(partner);
    reports.forEach(([url, loading]) => page.report({ url, loading }));
    return page.url;
  };

  it.each([
    [partner, []],
    [
      `${partner}pool`,
      [
        [partner, false],
        [`${partner}pool`, true],
      ],
    ],
    [
      thief,
      [
        [partner, false],
        [thief, true],
        [thief, false],
      ],
    ],
    // One still runs while the other is on its way.
    [
      undefined,
      [
        [partner, false],
        [thief, true],
      ],
    ],
    [
      undefined,
      [
        [thief, false],
        [partner, true],
      ],
    ],
  ] as [string | undefined, [string, boolean][]][])('is %s after %j', (expected, reports) =>
    expect(read(...reports)).toBe(expected),
  );
});

it('new windows lead to web pages only, and their address stays a text', () => {
  expect(goTo('javascript:alert(1)')).toBeUndefined();
  expect(goTo('roziv://send')).toBeUndefined();
  const window = { location: '' };
  const address = 'https://swap.example/"; window.stolen = 1; "\u2028';
  new Function('window', goTo(address)!)(window);
  expect(window).toEqual({ location: address });
  expect(['tel:1', 'intent://x', partner, 'about:blank'].map(isBrowsing)).toEqual([false, false, true, true]);
});
