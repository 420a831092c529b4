/**
 * Describes the hub as an ordered list of sections, each with a kind and an ordered list of card
 * ids, and supplies the default for its feature flag.
 */
export const PlaySectionType = { Featured: 'Featured', Carousel: 'Carousel' } as const;
export type PlaySectionType = (typeof PlaySectionType)[keyof typeof PlaySectionType];

export const PlayCard = {
  SpinTheWheel: 'SpinTheWheel',
  Hero: 'Hero',
  Trivia: 'Trivia',
  RozivAi: 'RozivAi',
  Rozu: 'Rozu',
} as const;
export type PlayCard = (typeof PlayCard)[keyof typeof PlayCard];

export interface PlaySection {
  type: PlaySectionType;
  cards: PlayCard[];
  /** Shown word for word. */
  title?: string;
}

export interface PlayHubConfig {
  sections: PlaySection[];
}

/**
 * While Rozu's flag is at its default of false, useFilteredSections drops that card from this
 * carousel.
 */
export const defaultConfig: PlayHubConfig = {
  sections: [
    { type: PlaySectionType.Featured, cards: [PlayCard.SpinTheWheel], title: 'Featured' },
    { type: PlaySectionType.Carousel, cards: [PlayCard.Hero, PlayCard.Trivia, PlayCard.Rozu] },
  ],
};
