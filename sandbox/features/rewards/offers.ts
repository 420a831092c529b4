import type {
  HistoryEntry,
  RedeemableOffer,
  RedeemableRewardOffer,
  RewardProduct,
  RewardPurchase,
} from '../../../src/RewardsV2/store/types';
import { wholeRoziv } from '../../chain/holdings';
import { Answer, fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { inSeconds } from '../../world/time';
import { purchasesOf, type Purchase } from '../purchases/orders';
import { findOffer, offers, type Offer, type Product } from './offerCatalogue';

const toSeconds = (time?: number) => (time ? inSeconds(time) : null);
const getWebsite = ({ partner }: Offer) => `https://${partner.toLowerCase().replace(' ', '')}.example`;

/** Like the real server, it calls an offer active that is past its end or sold out. */
const toOfferBlock = (offer: Offer, origin: string): RedeemableOffer => ({
  id: offer.id,
  type: 'redeemable',
  state: offer.isComingSoon ? 'coming_soon' : 'active',
  title: offer.title,
  subtitle: offer.subtitle,
  description: offer.description,
  image_url: `${origin}/files/offers/${offer.cover}.webp`,
  available_from: toSeconds(offer.from),
  available_until: toSeconds(offer.until),
  how_it_works_text: `Pay with ROZIV and get your code or link at once. Use it with ${offer.partner}; you will find it in History whenever you need it.`,
  how_it_works_link: `${getWebsite(offer)}/terms`,
  partner: {
    title: offer.partner,
    web_link: getWebsite(offer),
    image_url: `${origin}/files/partners/${offer.partner.toLowerCase().replace(' ', '_')}.webp`,
  },
});

export const toProduct = (
  { id, title, description, price, stock, isLink }: Product,
  offer: Offer,
): RewardProduct => ({
  id,
  title,
  description,
  product_type: isLink ? 'promotional_link' : 'promo_code',
  price_roziv: wholeRoziv(String(price)),
  in_stock: stock > 0,
  link: getWebsite(offer),
});

export const toPurchase = ({ id, state, value, redeemed_at }: Purchase): RewardPurchase => ({
  id,
  state,
  value,
  redeemed_at,
});

const toRecord = (offer: Offer, bought: Purchase[], origin: string): RedeemableRewardOffer => ({
  id: offer.id,
  offer: toOfferBlock(offer, origin),
  products: offer.products.map((product) => toProduct(product, offer)),
  purchases: bought.filter(({ offerId }) => offerId === offer.id).map(toPurchase),
});

export const offerEndpoints = [
  forUser('GET reward_offers_extended.json', ({ world, user, origin }) => ({
    offers: offers(world).map((offer) => toRecord(offer, purchasesOf(world, user.account_id), origin)),
  })),

  forUser('GET reward_offers_extended/purchases.json', ({ world, user, query, origin }) => {
    const size = Number(query.get('per_page') ?? 10);
    const page = Number(query.get('page') ?? 1);
    const newestFirst = [...purchasesOf(world, user.account_id)].reverse();
    const entries = newestFirst.slice((page - 1) * size, page * size).map((purchase): HistoryEntry => ({
      purchase: toPurchase(purchase),
      offer: toOfferBlock(findOffer(world, purchase.offerId), origin),
    }));
    return new Answer(
      { purchases: entries },
      { next_page: page * size < newestFirst.length ? String(page + 1) : null },
    );
  }),

  forUser('GET reward_offers_extended/:id.json', ({ world, user, parts, origin }) => ({
    offer: toRecord(findOffer(world, parts.id), purchasesOf(world, user.account_id), origin),
  })),
];

export const offersControl = [
  steer('PATCH offers/:id', 'members of an offer', ({ world, parts, body }) => {
    Object.assign(findOffer(world, parts.id), fields<Partial<Offer>>(body));
  }),
];
