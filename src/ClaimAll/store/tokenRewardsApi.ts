import { readAfterChange } from 'src/shared/api/fresh';
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import type { Tokens, Units } from 'src/utils/decimal';

export const RewardCause = {
  LESSON: 'lesson_attempt',
  QUEST: 'quest_progress',
  WHEEL: 'wheel',
  TELEGRAM: 'telegram_points_redeem',
} as const;
export type RewardCause = (typeof RewardCause)[keyof typeof RewardCause];

export const RewardState = {
  VALIDATION: 'validation',
  PENDING: 'pending',
  PENDING_USER_ACTION: 'pending_user_action',
  CLAIMING: 'claiming',
  COMPLETED: 'completed',
  PROBLEM: 'problem',
  HOLD_OFF_CHAIN: 'hold_off_chain',
  BATCH_CLAIMING: 'batch_claiming',
} as const;
export type RewardState = (typeof RewardState)[keyof typeof RewardState];

/** Tokens earned by learning and playing. */
export interface TokenReward {
  id: number | string;
  /** A `RewardCause`, or one that came after this build. */
  cause_type: string;
  state: RewardState;
  token_name: string;
  amount_crypto: Units;
  amount_human: Tokens;
}

interface TokenRewardsFilter {
  token_name: string;
  state?: RewardState;
}

/** The rewards that a claim pays out. */
export const ROZIV_REWARDS: TokenRewardsFilter = { token_name: 'roziv' };

export const tokenRewardsApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    fetchTokenRewards: build.query<{ token_rewards: TokenReward[] }, TokenRewardsFilter>({
      query: ({ token_name, state }) => ({ url: path`token_rewards.json`, params: { token_name, state } }),
      transformResponse: (answer: { token_rewards?: (TokenReward | null)[] } | null) => ({
        token_rewards: (answer?.token_rewards ?? []).filter((reward) => reward !== null),
      }),
    }),
  }),
});

/** Asks the server anew. The answer arrives in the claim's slice. */
export const readTokenRewards = () =>
  readAfterChange(tokenRewardsApi.endpoints.fetchTokenRewards, ROZIV_REWARDS);
