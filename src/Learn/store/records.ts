import type { Tokens } from 'src/utils/decimal';

import type { Id } from 'src/utils/ids';

// Times are seconds since the epoch. The server may send null for what is optional.

type Amount = Tokens | number;

export interface ListMeta {
  total_available: number;
  /** Null or absent after the last page. */
  next_page?: string | null;
}

export interface Lesson {
  id: Id;
  title: string;
  image_url: string;
  reading_eta_min: number;
  pages: LessonPage[];
  quiz?: Quiz;
  attempts: Attempt[];
  quiz_latest_attempt?: Attempt;
  /** What passing the quiz pays. */
  token_reward_info?: TokenRewardInfo;
  /** The older form of `token_reward_info`, in Roziv. */
  reward?: { human: Amount };
  promo?: LessonPromo;
}

export interface LessonPage {
  id: Id;
  title: string;
  image?: string;
  content: string;
}

export interface Quiz {
  id: Id;
  questions: { id: Id; text: string; answers: { id: Id; text: string }[] }[];
  /** The least time between the start of the latest attempt and the next. */
  cooldown_seconds?: number;
}

export interface Attempt {
  state: 'open' | 'failed' | 'passed';
  reward_state: 'awaiting_answers' | 'canceled' | 'blocked' | 'earned';
  created_at: number;
  token_reward?: GrantedReward;
}

export interface TokenRewardInfo {
  amount_human: Amount;
  /** The token's name in lower case. */
  currency: string;
  /** The contract of a partner's token. */
  token_address?: string;
  sold_out?: boolean;
}

export interface GrantedReward {
  id: Id;
  state: string;
  amount_human: Amount;
  token_name: string;
  /** The memo of the transfer that pays the fee of a direct claim. */
  memo: string;
  /** The user has to claim it in the app. */
  reward_delayed?: boolean;
}

/** The offer at a lesson's end. */
export interface LessonPromo {
  type: 'roziv' | 'partner';
  image_url: string;
  title: string;
  description: string;
  action?: { type?: string; url?: string; text?: string; disabled_text?: string };
  /** The older form of `action`. */
  action_uri?: string;
  action_text?: string;
}

export interface QuestContainer {
  quest: Quest;
  /** Absent until the user starts the quest. */
  progress?: QuestProgress;
  task_containers: TaskContainer[];
}

export interface Quest {
  id: Id;
  kind: 'roziv' | 'partner';
  title: string;
  info: string;
  image: string;
  has_expiration: boolean;
  duration_mins: number;
  instructions?: string[];
  token_reward_info: { currency: string };
}

export interface QuestProgress {
  state: 'active' | 'failed' | 'completed';
  earned: Amount;
  started_at: number;
  expires_at: number;
}

export interface TaskContainer {
  task: {
    id: Id;
    title: string;
    url?: string;
    has_hints: boolean;
    reward: { amount_human: Amount };
    /** What the task pays once its hints were seen. */
    reduced_reward: { amount_human: Amount };
  };
  progress?: { completed_at?: number; hint_used_at?: number };
}

export interface TaskHints {
  task_id: Id;
  hints: string[];
}
