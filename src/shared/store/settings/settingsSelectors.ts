import { buildSettings } from 'platform/buildSettings';
import type { RootState } from 'src/App/store/rootReducer';

export const getOnboardingShow = (state: RootState) =>
  buildSettings.isE2E || (state.settings.onboardingShown ?? false);
export const getCodePushStatus = (state: RootState) => state.settings.codepushStatus;

// What was stored by an internal build must not steer a release build over the same data.
export const getDevMenuTestnetEnabled = (state: RootState) =>
  buildSettings.isE2E || (buildSettings.hasDevMenu && state.settings.testnetEnabled);
export const getIsStagingApiEnabled = (state: RootState) =>
  buildSettings.hasDevMenu && state.settings.isStagingApiEnabled;
export const getStagingNumber = (state: RootState) =>
  buildSettings.hasDevMenu ? state.settings.stagingNumber : 1;

export const getStWSkipAd = (state: RootState) => state.settings.stwSkipAd;
export const getRestoreNavState = (state: RootState) =>
  !buildSettings.isE2E && state.settings.restoreNavState;
export const getStringsState = (state: RootState) => state.settings.stringsState;
export const getForceRavovozodAppNotInstalled = (state: RootState) =>
  state.settings.forceRavovozodAppNotInstalled;
export const getAlwaysShowExplicitSignIn = (state: RootState) => state.settings.alwaysShowExplicitSignIn;
export const getScreenLockEnabled = (state: RootState) => state.settings.screenLockEnabled;
export const getClipboardLink = (state: RootState) => state.settings.clipboardLink;
