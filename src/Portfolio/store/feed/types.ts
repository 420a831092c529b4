import type { RewardState } from 'src/ClaimAll/store/tokenRewardsApi';
import type { RozivAmount } from 'src/utils/amounts';
import type { Tokens } from 'src/utils/decimal';

type Amount = Tokens | number;

export interface Party {
  account_id: string;
  username?: string | null;
}

interface EarnedReward {
  state?: RewardState;
  amount_human: Amount;
}

/** What an item of each type carries. */
interface Resources {
  mint: { amount: RozivAmount };
  top_up: { amount: RozivAmount };
  transfer: { sender: Party; receiver: Party; amount: RozivAmount; fee_amount?: { human: Amount } | null };
  purchase: { amount: RozivAmount };
  redeemable_reward_purchase: { state?: string; paid_roziv: RozivAmount };
  token_reward: EarnedReward & { cause_type: string };
  roziv_reward: { state?: RewardState; amount: RozivAmount };
  lesson_token_reward: EarnedReward;
  quest_token_reward: EarnedReward;
  /** Times in seconds since the epoch; no end while the pause lasts. */
  minting_pause: { id: string; started_at: number; ended_at?: number | null };
  poll_answer_fee: { amount: RozivAmount };
  deposit: { amount: RozivAmount };
  wheel: { reward: { amount_human: Amount; steps?: number | null } };
  hero_exchange: { received_currency: string; received_amount: Amount; paid_amount: Amount };
  trade: object;
}

export interface Timed {
  /** Microseconds since the epoch. */
  timestamp: string;
}

export type FeedEvent<Type extends keyof Resources = keyof Resources> = {
  [Each in Type]: { type: Each; resource: Resources[Each] };
}[Type];

/** An entry of the user's history. The server may send types that came after this build. */
export type FeedItem<Type extends keyof Resources = keyof Resources> = FeedEvent<Type> &
  Timed & { id: string };

export interface TradeHistoryItem extends Timed {
  resource: {
    status: 'completed' | 'pending' | 'failed' | 'refund';
    sell_currency: string;
    sell_amount: Tokens;
    purchase_currency: string;
    purchase_amount: Tokens;
    refund_currency?: string;
    refund_amount?: Tokens;
  };
}

export type FeedCursor = string | number;

export interface FeedPage<Item> {
  data: Item[];
  meta: { next_page?: FeedCursor | null };
}

/** One day of a list, titled by the timestamp of its first item. */
export interface FeedSection<Item> {
  title: string;
  data: Item[];
}
