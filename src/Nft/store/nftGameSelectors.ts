import type { RootState } from 'src/App/store/rootReducer';

export const getPlayer = (state: RootState) => state.nftGame.player;
export const getOnboardingStage = (state: RootState) => state.nftGame.onboardingStage;
