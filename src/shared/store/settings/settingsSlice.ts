import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { SyncStatus } from 'platform/otaUpdates/types';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { persistSlice } from '../persistence';
import { systemActions } from '../system/systemSlice';

/** How texts are shown to those who check them: null shows them as they are. */
export type StringsState = 'showKeys' | 'doubleLenght' | null;

export interface SettingsState {
  codepushStatus: number;
  testnetEnabled: boolean;
  isStagingApiEnabled: boolean;
  stagingNumber: number;
  stwSkipAd: boolean;
  restoreNavState: boolean;
  stringsState: StringsState;
  forceRavovozodAppNotInstalled: boolean;
  alwaysShowExplicitSignIn: boolean;
  screenLockEnabled: boolean;
  onboardingShown?: boolean;
  /** A link that the install brought along; opened once the onboarding is passed. */
  clipboardLink?: string;
}

const initialState: SettingsState = {
  codepushStatus: SyncStatus.UP_TO_DATE,
  testnetEnabled: false,
  isStagingApiEnabled: false,
  stagingNumber: 1,
  stwSkipAd: false,
  restoreNavState: false,
  stringsState: null,
  forceRavovozodAppNotInstalled: false,
  alwaysShowExplicitSignIn: false,
  screenLockEnabled: true,
};

const slice = createSlice({
  name: 'settings',
  initialState,
  reducers: {
    setOnboardingShown(state, action: PayloadAction<boolean>) {
      state.onboardingShown = action.payload;
    },
    updateCodepushStatus(state, action: PayloadAction<number>) {
      state.codepushStatus = action.payload;
    },
    toggleTestnet(state) {
      state.testnetEnabled = !state.testnetEnabled;
    },
    toggleStagingApiUse(state) {
      state.isStagingApiEnabled = !state.isStagingApiEnabled;
    },
    setStagingNumber(state, action: PayloadAction<number>) {
      state.stagingNumber = action.payload;
    },
    toggleStWAdSkipping(state) {
      state.stwSkipAd = !state.stwSkipAd;
    },
    toggleRestoreNavState(state) {
      state.restoreNavState = !state.restoreNavState;
    },
    updateStringsState(state, action: PayloadAction<StringsState>) {
      state.stringsState = action.payload;
    },
    toggleForceRavovozodAppNotInstalled(state) {
      state.forceRavovozodAppNotInstalled = !state.forceRavovozodAppNotInstalled;
    },
    toggleAlwaysShowExplicitSignIn(state) {
      state.alwaysShowExplicitSignIn = !state.alwaysShowExplicitSignIn;
    },
    setScreenLockEnabled(state, action: PayloadAction<boolean>) {
      state.screenLockEnabled = action.payload;
    },
    setClipboardLink(state, action: PayloadAction<string>) {
      state.clipboardLink = action.payload;
    },
    reset: () => initialState,
  },
  extraReducers: (builder) =>
    builder
      // Logging out ends the user's own choice; the other switches belong to the phone and its testers.
      .addCase(systemActions.resetState, (state) => {
        state.screenLockEnabled = true;
      })
      .addMatcher(authenticationApi.endpoints.authenticate.matchFulfilled, (state, { payload: { data } }) => {
        state.onboardingShown = data.onboarding_passed;
        state.testnetEnabled = data.network === 'testnet';
      }),
});

export const settingsActions = slice.actions;
export const settingsReducer = persistSlice<SettingsState>(
  { key: 'settings', version: 1, blacklist: ['codepushStatus'] },
  slice.reducer,
);
