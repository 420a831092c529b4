import { getNfts } from './heroRequests';
import { nftsReducer } from './nftsSlice';
import type { NftCollection } from './records';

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
