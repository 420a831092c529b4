import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import { useClaimableBalance } from './hooks/useClaimableBalance';
import { ROZIV_REWARDS, tokenRewardsApi } from './store/tokenRewardsApi';

export const hooks: StartUpHook[] = [useClaimableBalance];

export const warmUp: WarmUp[] = [warm(tokenRewardsApi.endpoints.fetchTokenRewards, ROZIV_REWARDS)];
