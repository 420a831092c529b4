import { RewardState } from 'src/ClaimAll/store/tokenRewardsApi';

/** Where the direct claim of a reward stands. "inDoubt": nobody can tell whether its fee has arrived. */
export type ClaimingStatus = 'awaiting' | 'inDoubt' | 'claiming' | 'claimed';

const underWay: string[] = [RewardState.VALIDATION, RewardState.PENDING, RewardState.CLAIMING];

export function getClaimingStatusFromReward(state?: string): ClaimingStatus {
  if (state === RewardState.COMPLETED) return 'claimed';
  return state && underWay.includes(state) ? 'claiming' : 'awaiting';
}
