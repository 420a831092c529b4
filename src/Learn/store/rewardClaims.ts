import { RewardState } from 'src/ClaimAll/store/tokenRewardsApi';

/** A claim is under way or done, or there is nothing to claim. */
export const isTokenRewardClaimed = (state?: string) =>
  !state || isOneOf(state, RewardState.CLAIMING, RewardState.BATCH_CLAIMING, RewardState.COMPLETED);

/** The same for rewards that the relayer claims: only two states still wait for their user. */
export const isMetaTokenRewardClaimed = (state?: string) =>
  !state || !isOneOf(state, RewardState.PENDING_USER_ACTION, RewardState.HOLD_OFF_CHAIN);

const isOneOf = (state: string, ...states: RewardState[]) => (states as string[]).includes(state);
