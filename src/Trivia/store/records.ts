import type { UserPreview } from 'src/shared/api/userPreview';
import type { RozivAmount } from 'src/utils/amounts';
import type { Id } from 'src/utils/ids';

export interface Pool {
  id: Id;
  /** Participants so far. */
  size: number;
  max_pool_size: number;
  winners_size: number;
  last_joined_users: UserPreview[];
  join_fee: RozivAmount;
  /** A part of the entry fee. */
  service_fee: RozivAmount;
  prize_bank: RozivAmount;
  quiz: Quiz;
}

export interface Quiz {
  /** "prize_available" once winners can collect; other values mean nothing to the app. */
  state: string;
  /** Seconds since the epoch. */
  opens_at: number;
  closes_at: number;
  topic: string;
  questions_size: number;
  sec_for_answer: number;
  /** How long the explanation of an answer stays. */
  sec_for_info: number;
  /** What each winner gets. */
  prize: RozivAmount;
}

export interface Membership {
  /** "pending" until the fee is confirmed, then "joined"; with a prize "awaiting_prize" and "got_prize". */
  state: string;
  /** The transfer that pays the fee, while it is still to be paid. */
  join_action?: { amount: RozivAmount; receiver_account_id: string; memo: string };
  quiz_progress?: QuizProgress;
}

export interface QuizProgress {
  /** "pending" before the round, "passed", "failed" or "expired" after it, anything else during it. */
  state?: string;
  question_index?: number;
}

export interface Question {
  id: Id;
  text: string;
  answers: { id: Id; text: string }[];
}

/** Explains an answered question. */
export interface QuestionInfo {
  title: string;
  description: string;
}

export interface GivenAnswer {
  question_id: Id;
  answer_id: Id;
}
