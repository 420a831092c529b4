import type { RozivAmount } from 'src/utils/amounts';
import type { Id } from 'src/utils/ids';

/** What polls and topics have in common. */
export interface Proposal {
  id: Id;
  title: string;
  /** "active" and "featured" are shown. */
  state: string;
  /** Whether it has a card on the home screen. */
  home_screen: boolean;
  /** Seconds since the epoch; without it there is no end. */
  expires_at?: number;
  /** What taking part costs. */
  required_roziv: RozivAmount;
  /** A summary, in HTML. */
  proposal: string;
  proposal_link: string;
}

export interface PollRecord extends Proposal {
  caption?: string;
  description?: string;
  options: PollOption[];
  /** With "multiple_options" the options stand in a list, else side by side. */
  tags: string[];
  /** Votes so far. Topics have no such field. */
  answers_count: number;
  /** Receives the transfers that vote. */
  near_account_address: string;
  share: { share_link: string; share_link_text: string };
  card: PollCard | null;
  settings?: { is_full_size_card_image?: boolean; card_aspect_ratio?: number; card_force_new_tag?: boolean };
  /** What the reminder shows. */
  drawer: {
    drawer_title: string;
    drawer_description: string;
    drawer_heading_top?: string;
    drawer_heading: string;
    drawer_heading_bottom?: string;
    drawer_image: string;
  };
}

/** The fields with "card_" count where the plain ones are missing. */
export interface PollCard {
  image?: string;
  card_image?: string;
  title?: string;
  card_title?: string;
  description?: string;
  card_description?: string;
  tag?: string;
}

/** The values of the options of a poll that has two. */
export const AnswerType = { Option1: 'option1', Option2: 'option2' } as const;
export type AnswerType = (typeof AnswerType)[keyof typeof AnswerType];

export interface PollOption {
  id: Id;
  value: string;
  title: string;
  description: string;
  image_url: string;
  /** The memo of a transfer that votes for this option. */
  memo: string;
  answers_count: number;
}

export interface PollAnswer {
  option_id: Id;
  created_at: number;
}

interface TopicCard {
  image: string;
  title: string;
  description: string;
}

export interface TopicRecord extends Proposal {
  questions: TopicQuestion[];
  replies_count: number;
  card: TopicCard;
  drawer: TopicCard;
}

export interface TopicQuestion {
  id: Id;
  text: string;
  /** "text", "currency" or "select"; any other gets no field. */
  type: string;
  options_title?: string;
  options?: { id: Id; text: string }[];
}

/** An amount is sent as "USD;12.5" and read back as a record. */
export interface ReplyAnswer<Value = Id | { amount: number; currency: string }> {
  /** The question's. */
  id: Id;
  type: string;
  value: Value;
}

export interface TopicReply {
  id: Id;
  answers: ReplyAnswer[];
  /** "pending": the stake is still to be paid, as `confirm_args` say. */
  state?: string;
  confirm_args?: { receiver_id: string; memo: string };
}
