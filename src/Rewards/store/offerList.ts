import type { OfferId } from './types';

/** Offers in the server's order, kept so that a single one can be found and replaced. */
export interface OfferList<Offer> {
  ids: OfferId[];
  entities: Record<OfferId, Offer>;
}

export const toOfferList = <Offer extends { id: OfferId }>(offers: Offer[]): OfferList<Offer> => ({
  ids: offers.map(({ id }) => id),
  entities: Object.fromEntries(offers.map((offer) => [offer.id, offer])),
});

/** An id from a link can be any text, "constructor" too. */
export const findOffer = <Offer>({ entities }: OfferList<Offer>, id: OfferId): Offer | undefined =>
  Object.hasOwn(entities, id) ? entities[id] : undefined;

export const listOffers = <Offer>(list: OfferList<Offer>): Offer[] =>
  list.ids.flatMap((id) => findOffer(list, id) ?? []);

/** One cache entry for an offer, whether its id came as a number or as a text. */
export const keyByOfferId = ({ queryArgs }: { queryArgs: OfferId }) => ({ id: String(queryArgs) });
