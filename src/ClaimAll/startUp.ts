import { warm, type StartUpHook, type WarmUp } from 'src/shared/startUp';
import { useClaimableBalance } from './hooks/useClaimableBalance';
import { tokenRewardsApi } from './store/tokenRewardsApi';

export const hooks: StartUpHook[] = [useClaimableBalance];

export const warmUp: WarmUp[] = [warm(tokenRewardsApi.endpoints.fetchTokenRewards, { token_name: 'roziv' })];
