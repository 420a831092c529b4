import type { OfferId } from '../../store/types';

export interface Listed {
  id: OfferId;
}

/** The key names the section, its pill and its anchor in events. */
export interface OfferSection<Offer extends Listed = Listed> {
  key: string;
  title: string;
  pillName: string;
  offers: Offer[];
}

export type Row<Offer> = { offerType: string } & (
  { type: 'header'; data: string } | { type: 'card'; data: Offer }
);

/** Sections as the rows of one vertical list. */
export const toRows = <Offer extends Listed>(sections: OfferSection<Offer>[]): Row<Offer>[] =>
  sections.flatMap(({ key, title, offers }): Row<Offer>[] => [
    { type: 'header', data: title, offerType: key },
    ...offers.map((data) => ({ type: 'card' as const, data, offerType: key })),
  ]);

/** Where each of these lengths begins when they are laid end to end. */
export function toOffsets(lengths: number[]): number[] {
  let end = 0;
  return lengths.map((length) => (end += length) - length);
}

export interface LayoutHandle {
  scrollToSection(key: string): void;
}
