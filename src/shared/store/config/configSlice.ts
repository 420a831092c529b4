import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { appApi, type ConfigMeta, type FeatureMap } from 'src/shared/api/appApi';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { isEqual } from 'src/utils/isEqual';
import { persistSlice } from '../persistence';
import { beginRead, endRead, overtakeReads, type WithReads } from '../reads';
import { systemActions } from '../system/systemSlice';

export interface ConfigState extends WithReads {
  /** Configuration and sign-in requests under way. */
  activeRequests: number;
  /** An answer has arrived since the app started. */
  isSuccess: boolean;
  features: FeatureMap;
  experiments: unknown[];
  experimentSetId?: string;
}

const initialState: ConfigState = {
  activeRequests: 0,
  isSuccess: false,
  features: {},
  experiments: [],
  reads: [],
};

const { getConfig } = appApi.endpoints;
const { authenticate } = authenticationApi.endpoints;

const started = (state: ConfigState) => {
  state.activeRequests = (state.activeRequests ?? 0) + 1;
};

const settled = (state: ConfigState) => {
  state.activeRequests = Math.max((state.activeRequests ?? 0) - 1, 0);
};

function received(state: ConfigState, features?: FeatureMap | null, meta?: ConfigMeta | null) {
  // An empty answer brings no configuration: the last known one stays in force.
  if (!features) return;
  state.isSuccess = true;
  // An equal answer keeps the stored objects, so that nothing that depends on them is worked out again.
  if (!isEqual(state.features, features)) state.features = features;
  const experiments = meta?.experiments ?? [];
  if (!isEqual(state.experiments, experiments)) state.experiments = experiments;
  state.experimentSetId = meta?.experiment_set_id;
}

const slice = createSlice({
  name: 'config',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addMatcher(isAnyOf(getConfig.matchPending, authenticate.matchPending), started)
      .addMatcher(isAnyOf(getConfig.matchRejected, authenticate.matchRejected), settled)
      .addMatcher(isAnyOf(getConfig.matchFulfilled, authenticate.matchFulfilled), settled)
      .addMatcher(getConfig.matchPending, beginRead)
      .addMatcher(getConfig.matchRejected, (state, action) => void endRead(state, action))
      .addMatcher(getConfig.matchFulfilled, (state, action) => {
        if (endRead(state, action)) received(state, action.payload.data, action.payload.meta);
      })
      // What was asked for before the sign-in is the configuration of nobody.
      .addMatcher(authenticate.matchFulfilled, (state, { payload }) => {
        overtakeReads(state);
        received(state, payload.meta?.config, payload.meta);
      }),
});

export const configReducer = persistSlice<ConfigState>(
  { key: 'config', version: 1, whitelist: ['features', 'experiments', 'experimentSetId'] },
  slice.reducer,
);
