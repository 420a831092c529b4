/** What the server may list for the home column. */
export const DashboardCardKind = {
  about: 'about',
  community_promo: 'community_promo',
  earn_more_roziv: 'earn_more_roziv',
  faq: 'faq',
  grow_promo: 'grow_promo',
  hero: 'hero',
  learn_promo: 'learn_promo',
  minting_rate: 'minting_rate',
  missed_intro_promo: 'missed_intro_promo',
  partner_promo: 'partner_promo',
  play_hub: 'play_hub',
  reward_promo: 'reward_promo',
  seed_phrase_promo: 'seed_phrase_promo',
  spin_the_wheel: 'spin_the_wheel',
  ravovozod_premium: 'ravovozod_premium',
  topic_promo: 'topic_promo',
  trade: 'trade',
  trivia: 'trivia',
  vote_main: 'vote_main',
  vote_promo: 'vote_promo',
} as const;
/**
 * The union of the values above. It shares its name with the object, so one import brings both,
 * and a new entry widens the type by itself. Without `as const` it would be plain `string`.
 */
export type DashboardCardKind = (typeof DashboardCardKind)[keyof typeof DashboardCardKind];
