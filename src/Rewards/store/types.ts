import type { Tokens, Units } from 'src/utils/decimal';

/** The server's ids may be numbers; those that come from a link are always texts. */
export type OfferId = string | number;

export const RewardOfferState = { ACTIVE: 'active', COMING_SOON: 'coming_soon' } as const;
export type RewardOfferState = (typeof RewardOfferState)[keyof typeof RewardOfferState];

export interface Winner {
  initials: string;
  avatar?: { preview?: string } | null;
}

export interface PrizeDraw {
  /** ISO 8601; UTC unless it names a zone. */
  prizedraw_at?: string | null;
  /** "won", "lost", or anything else while the user's result is open. */
  your_win_state?: string | null;
  winners?: Winner[] | null;
  winners_count?: number | null;
}

export interface RewardEntry {
  id: OfferId;
  email: string;
  phone_number?: string | null;
}

/** A prize draw as the server sends it. */
export interface RewardOffer {
  id: OfferId;
  type: string;
  state: RewardOfferState;
  title: string;
  subtitle: string;
  description: string;
  caption_text?: string | null;
  image_url: string;
  action_text: string;
  how_it_works_text: string;
  how_it_works_link?: string | null;
  /** What the user must keep in jars. */
  required_roziv: number | Tokens;
  /** The entry fee. Without one, entering is free. */
  required_opt_in_payment?: { amount: Units; memo: string } | null;
  /** The user's own entry. */
  reward?: RewardEntry | null;
  /** When the app has learned of the entry. The server doesn't send it. */
  enteredAt?: number;
  prizedraw?: PrizeDraw | null;
}

export interface RewardOffersAnswer {
  items: RewardOffer[];
  /** The title of each type's section. */
  types: Record<string, string>;
}
