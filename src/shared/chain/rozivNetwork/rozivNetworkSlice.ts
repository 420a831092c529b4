import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Units } from 'src/utils/decimal';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { createChainThunk } from '../chainThunk';
import { getContract } from '../tokenContract';

export interface RozivNetworkState {
  /** The contract of the Roziv token. */
  rozivContractId: string;
  /** What one step mints now. */
  rozivPerStep?: Units;
  /** The figure that the minting-rate display counts up by itself. */
  stepsPerRozivLocal?: number;
}

const initialState: RozivNetworkState = { rozivContractId: '' };

/** Everybody's steps since the token's start. */
export const getStepsSinceTGE = createChainThunk('chain/getStepsSinceTGE', (account, _: void, { state }) =>
  getContract(account, state.rozivNetwork.rozivContractId).get_steps_since_tge(),
);

/** What one step mints after the given number of steps since the token's start. */
export const getRozivPerStep = createChainThunk(
  'chain/getRozivPerStep',
  (account, steps_since_tge: number, { state }) =>
    getContract(account, state.rozivNetwork.rozivContractId).formula({ steps_since_tge, steps: 1 }),
);

const slice = createSlice({
  name: 'rozivNetwork',
  initialState,
  reducers: {
    migrateFromTokensSlice: (_, action: PayloadAction<RozivNetworkState>) => action.payload,
    setStepsPerRozivLocal(state, action: PayloadAction<number | undefined>) {
      state.stepsPerRozivLocal = action.payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(getRozivPerStep.fulfilled, (state, { payload }) => {
        state.rozivPerStep = payload;
      })
      .addMatcher(authenticationApi.endpoints.authenticate.matchFulfilled, (state, { payload }) => {
        state.rozivContractId = payload.data.ft_contract_address;
      }),
});

export const rozivActions = slice.actions;
export const rozivNetworkReducer = persistSlice<RozivNetworkState>(
  { key: 'rozivNetwork', version: 1 },
  slice.reducer,
);
