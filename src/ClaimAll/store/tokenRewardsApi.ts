import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';

/** Tokens earned by learning and playing. */
export interface TokenReward {
  cause_type: string;
  state: string;
  token_name: string;
  /** Base units. */
  amount_crypto: string;
  /** Whole tokens. */
  amount_human: string;
}

interface TokenRewardsFilter {
  token_name: string;
  state?: string;
}

export const tokenRewardsApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    fetchTokenRewards: build.query<{ token_rewards: TokenReward[] }, TokenRewardsFilter>({
      query: ({ token_name, state }) => ({ url: path`token_rewards.json`, params: { token_name, state } }),
    }),
  }),
});
