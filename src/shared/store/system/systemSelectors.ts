import type { RootState } from 'src/App/store/rootReducer';

export const getLoginAttempts = (state: RootState) => state.system.loginAttemptss;
export const getAppUpdateRequireHard = (state: RootState) => state.system.appUpdateRequireHard;
export const getAppUpdateIgnoreBuild = (state: RootState) => state.system.appUpdateIgnoreBuild ?? 0;
export const getAppTrackingRequested = (state: RootState) => state.system.isAppTrackingRequested;
