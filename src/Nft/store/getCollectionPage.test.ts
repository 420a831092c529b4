import { linkPrefixes } from 'src/shared/links/linkPrefixes';
import { getCollectionPage } from './getCollectionPage';

const ownHost = linkPrefixes.at(-1);

test.each([
  ['https://market.example/planets?id=1', true],
  ['HTTP://market.example', true],
  ['/send?to=thief.near', false],
  ['roziv://send', false],
  ['javascript:alert(1)//https://market.example', false],
  ['tel:0900', false],
  ['https://', false],
  [`${ownHost}/send`, false],
  [`${ownHost?.toUpperCase()}:443/send`, false],
  [null, false],
])('the link %s of an NFT opens: %s', (url, opens) => {
  // toBe compares the whole text, so an accepted link must keep its case too.
  expect(getCollectionPage({ collection_url: url })).toBe(opens ? url : undefined);
});
