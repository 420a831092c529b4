/*
 * Keeps each account's NFT collections and serves them to the wallet. Pictures are stored as
 * relative paths, and getNfts puts the origin of the request in front when it answers, so the
 * stored data doesn't depend on where the server is reached. The demo collections at the end have
 * the same form, ready for addCollection.
 */
import type { NftCollection } from '../../../src/Nft/store/records';
import { fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { accountState, type World } from '../../world/World';

/** Pictures are named by their path below /files/. */
const collectionsOf = accountState<NftCollection[]>(() => []);

/**
 * Appends without comparing, so a collection added twice is listed twice. `void` drops the new
 * length that push returns, as the return type demands.
 */
export const addCollection = (world: World, owner: string, collection: NftCollection): void =>
  void collectionsOf(world, owner).push(collection);

/**
 * Answers with copies: nfts/planet_mint.webp becomes <origin>/files/nfts/planet_mint.webp there.
 * Written back into the stored item, the prefix would be added again on each request.
 */
export const getNfts = forUser('GET nfts.json', ({ world, user, origin }) =>
  collectionsOf(world, user.account_id).map((collection): NftCollection => ({
    ...collection,
    items: collection.items.map((item) => ({ ...item, media_url: `${origin}/files/${item.media_url}` })),
  })),
);

export const collectionsControl = steer(
  'POST nfts/:account',
  'a collection of NFTs: {name, external, items}; pictures are paths below /files/',
  ({ world, parts, body }) =>
    addCollection(world, parts.account, fields<NftCollection>(body, 'name', 'external', 'items')),
);

/**
 * The picture is a bare file name; `collection` adds the folder and the ending.
 */
type Piece = [tokenId: number, picture: string, title: string, description: string];

/**
 * Each piece links to the same page, or to none if that is null.
 */
const collection = (name: string, page: string | null, pieces: Piece[]): NftCollection => ({
  name,
  external: true,
  items: pieces.map(([tokenId, picture, title, description]) => ({
    token: { token_id: String(tokenId) },
    title,
    description,
    media_url: `nfts/${picture}.webp`,
    collection_url: page,
  })),
});

/**
 * Token ids run on from one collection to the next, 20220022 to 20220028, so none occurs twice.
 */
export const demoCollections = [
  collection('Night Runners', 'https://near.org/ecosystem', [
    [
      20220022,
      'runner_neon',
      'Neon Sprint #214',
      'For those who lace up after the sun has gone down. Each of the 500 Night Runners was minted for a walker ' +
        'who covered a marathon between dusk and dawn in a single month. This pair carries the rare mint finish, ' +
        'found on only eleven others, and was first worn on the river loop on the longest night of the year.',
    ],
    [
      20220023,
      'runner_gold',
      'Gold Rush #37',
      'A hundred days in a row, and not one of them below ten thousand steps.',
    ],
  ]),
  collection('Trail Postcards', 'https://near.org/ecosystem', [
    [
      20220024,
      'trail_dawn',
      'First Light',
      'The ridge at 5:40, a minute before the valley wakes. Edition 18 of 120.',
    ],
    [
      20220025,
      'trail_aurora',
      'Northern Pass',
      'Nine hours on foot for twenty minutes of this. Edition 64 of 120.',
    ],
  ]),
  collection('Pocket Planets', null, [
    [20220026, 'planet_candy', 'Rosalind', 'Small enough to walk around before breakfast. Mind the ring.'],
    [20220027, 'planet_mint', 'Verdigris', 'An ocean world with one moon and no hills at all.'],
    [20220028, 'planet_ember', 'Ember', 'Warm underfoot. Its year lasts exactly one long stroll.'],
  ]),
];
