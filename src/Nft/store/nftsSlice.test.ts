import { getLegsList, getNfts, levelUpLegs } from './heroRequests';
import { nftActions, nftsReducer, type NftsState } from './nftsSlice';
import type { Legs, NftCollection } from './records';

const [moon, legs] = ['Moon', 'Legs'].map((title) => ({ title, description: '', media_url: '' }));

test.each<[unknown, string[]]>([
  [
    [
      { name: 'Planets', external: true, items: [moon] },
      { name: 'Hero', external: false, items: [legs] },
    ],
    ['Moon of Planets'],
  ],
  [
    [
      { name: 'Empty', external: true },
      { external: true, items: [moon] },
    ],
    ['Moon of '],
  ],
  [[{ name: {}, external: true, items: [{ title: { en: 'Prize' } }] }], [' of ']],
  [null, []],
])('of the answer %j the gallery shows %j', (answer, shown) => {
  const actions = [
    { type: 'start' },
    getNfts.pending('1'),
    getNfts.fulfilled(answer as NftCollection[], '1'),
  ];
  const { externalNfts } = actions.reduce(nftsReducer, undefined as never);
  expect(externalNfts.map((nft) => `${nft.title} of ${nft.collection_name}`)).toEqual(shown);
});

describe('the legs', () => {
  const pair = (id: string, changes: Partial<Legs> = {}) =>
    ({ id, level: 1, current_energy: 0, max_energy: 2, energy_cooldowns: [], ...changes }) as unknown as Legs;
  const read = (...legs: Legs[]) => [getLegsList.pending('1'), getLegsList.fulfilled(legs, '1')];
  const play = (...actions: { type: string }[]) =>
    [{ type: 'start' }, ...actions].reduce<NftsState>(nftsReducer as never, undefined as never);

  it('stay when a read fails, and so does the choice while it exists', () => {
    const chosen = [...read(pair('a'), pair('b'), pair('c')), nftActions.setSelectedLegsIndex(2)];
    const failed = [getLegsList.pending('2'), getLegsList.rejected(new Error('offline'), '2')];
    expect(play(...chosen, ...failed)).toMatchObject({ nfts: { length: 3 }, selectedLegsIndex: 2 });
    expect(play(...chosen, ...read(pair('a'), pair('b'))).selectedLegsIndex).toBe(0);
  });

  it('keep a new level when an older read arrives after it', () => {
    const { nfts } = play(
      ...read(pair('a')),
      getLegsList.pending('2'),
      levelUpLegs.fulfilled(pair('a', { level: 2 }), '3', { legsId: 'a', levelId: '2' }),
      getLegsList.fulfilled([pair('a')], '2'),
    );
    expect(nfts[0]?.meta.level).toBe(2);
  });

  it.each([
    [{ energy_cooldowns: [5, 9] }, { current_energy: 1, energy_cooldowns: [9] }],
    [
      { energy_cooldowns: [5], current_energy: 2 },
      { current_energy: 2, energy_cooldowns: [] },
    ],
    [{}, { current_energy: 0, energy_cooldowns: [] }],
  ])('%j get a unit of energy back: %j', (before, after) => {
    const { nfts } = play(
      ...read(pair('a'), pair('b', before)),
      nftActions.reduceEnergyCooldown(1),
      nftActions.reduceEnergyCooldown(7),
    );
    expect(nfts[1]?.meta).toMatchObject(after);
  });
});
