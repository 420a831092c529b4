import type { RedeemableOffer, RewardProduct } from '../../../src/RewardsV2/store/types';
import { Refusal } from '../../server/endpoint';
import { DAY } from '../../world/time';
import { worldState, type World } from '../../world/World';
import { openInTime, type Announced } from './announced';

export interface Product extends Pick<RewardProduct, 'title' | 'description'> {
  id: string;
  /** Whole Roziv. */
  price: number;
  stock: number;
  /** A promotional link in place of a promo code. */
  isLink?: boolean;
}

/** A redeemable offer as the server keeps it. */
export interface Offer extends Announced, Pick<RedeemableOffer, 'title' | 'subtitle' | 'description'> {
  id: string;
  /** A picture in files/offers. */
  cover: string;
  /** Its logo in files/partners bears this name in lower case. */
  partner: string;
  /** Milliseconds since the epoch. */
  until?: number;
  products: Product[];
}

const product = (id: string, title: string, description: string, price: number, stock = 500): Product => ({
  id,
  title,
  description,
  price,
  stock,
});

const createOffers = (now: number): Offer[] => [
  {
    id: 'shoes',
    cover: 'shoes',
    partner: 'Stridewell',
    until: now + 18 * DAY,
    title: 'Up to 40% off shoes',
    subtitle: 'Road, trail and city pairs by Stridewell',
    description:
      'Your steps have earned a new pair. The code works on every shoe in the online shop, sale included.',
    products: [
      product('shoes-40', '40% off', 'One pair of your choice', 900, 0),
      product('shoes-15', '15% off', 'One pair of your choice', 120),
      product('shoes-25', '25% off', 'One pair, with free delivery', 350),
    ],
  },
  {
    id: 'coffee',
    cover: 'coffee',
    partner: 'Morning Mile',
    title: 'A coffee on us',
    subtitle: 'Any size, at every Morning Mile café',
    description: 'Walk there, show your code, and choose whatever is on the board.',
    products: [
      product('coffee-1', 'One drink', 'Hot or iced, any size', 45),
      product('coffee-5', 'Five drinks', 'To be used within three months', 200),
    ],
  },
  {
    id: 'yoga',
    cover: 'yoga',
    partner: 'Stillpoint',
    until: now + 40 * DAY,
    title: 'Three months of yoga',
    subtitle: 'Classes and sleep stories by Stillpoint',
    description: 'More than 600 classes from five minutes to an hour. Nothing renews by itself.',
    products: [{ ...product('yoga-3', 'Three months free', 'For new members', 180), isLink: true }],
  },
  {
    id: 'meals',
    cover: 'meals',
    partner: 'Green Crate',
    until: now + 5 * DAY,
    title: 'Half-price meal boxes',
    subtitle: 'Fresh recipes from Green Crate',
    description: 'Seasonal dinners that take half an hour, delivered with just what each recipe needs.',
    products: [
      product('meals-1', '50% off one box', 'For two or four people', 75),
      product('meals-12', '50% off for a year', 'Up to one box a week', 2400, 3),
    ],
  },
  {
    id: 'gym',
    cover: 'gym',
    partner: 'Ironleaf',
    isComingSoon: true,
    from: now + 12 * DAY,
    title: 'A month at the gym',
    subtitle: 'Every Ironleaf club, every class',
    description: 'Thirty days in any club, with one session with a trainer.',
    products: [product('gym-1', 'One month', 'No joining fee', 600)],
  },
  {
    id: 'backpack',
    cover: 'backpack',
    partner: 'Farpath',
    isComingSoon: true,
    title: 'Hiking gear for less',
    subtitle: 'Packs, poles and jackets by Farpath',
    description: 'We are still agreeing on the details. It will be worth the wait.',
    products: [],
  },
  {
    id: 'cinema',
    cover: 'cinema',
    partner: 'Lumen',
    until: now + 25 * DAY,
    title: 'Two cinema tickets',
    subtitle: 'Any film at Lumen, popcorn included',
    description: 'Two seats for any showing from Sunday to Thursday.',
    products: [product('cinema-2', 'Two tickets', 'With a large popcorn', 320, 0)],
  },
  {
    id: 'books',
    cover: 'books',
    partner: 'Earshot',
    until: now - 8 * DAY,
    title: 'Three audiobooks',
    subtitle: 'Stories for long walks, from Earshot',
    description: 'Choose any three titles and keep them for good.',
    products: [product('books-3', 'Three titles', 'Yours to keep', 150)],
  },
];

const catalogue = worldState(({ clock }) => createOffers(clock.now()));

export const offers = (world: World): Offer[] => openInTime(world, catalogue(world));

export function findOffer(world: World, id: string): Offer {
  const offer = offers(world).find((known) => known.id === id);
  if (!offer) throw new Refusal(404, 'reward_offer_not_found');
  return offer;
}
