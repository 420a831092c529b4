import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { appApi } from 'src/shared/api/appApi';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import type { RootState } from 'src/App/store/rootReducer';
import type { Units } from 'src/utils/decimal';
import type { ChainAccount } from '../ChainAccount';
import { createChainThunk } from '../chainThunk';
import { getRozivLockupContractId } from './rozivLockupsSelectors';

/** Tokens that a contract releases to the user over time, as the contract tells it. */
export interface Lockup {
  /** Everything ever placed in it. */
  total_balance: Units;
  /** Released so far, claimed or not. */
  unlocked_balance: Units;
  claimed_balance: Units;
}

export interface RozivLockupsState {
  lockups: { roziv: Record<string, Lockup> };
  /** The lock-up contract. */
  rozivContractId: string;
}

const initialState: RozivLockupsState = { lockups: { roziv: {} }, rozivContractId: '' };

type LockupList = [id: string | number, lockup: Lockup][];

export async function readLockups(account: ChainAccount, state: RootState): Promise<LockupList> {
  const contractId = getRozivLockupContractId(state);
  // Networks without lock-ups name no contract.
  return contractId ? account.view(contractId, 'get_account_lockups', { account_id: account.accountId }) : [];
}

export const fetchRozivLockups = createChainThunk(
  'chain/fetchRozivLockups',
  (account, _: void, { state }): Promise<LockupList> => readLockups(account, state),
);

/** Pays out what the lock-ups have released. */
export const claimRozivLockups = createChainThunk(
  'chain/claimRozivLockups',
  async (account, _: void, { state }): Promise<void> => {
    await account.signAndSendTransaction({
      receiverId: getRozivLockupContractId(state),
      calls: [{ methodName: 'claim', args: {}, gas: 100 }],
    });
  },
);

const slice = createSlice({
  name: 'rozivLockups',
  initialState,
  reducers: {
    lockupsRead(state, { payload }: PayloadAction<LockupList>) {
      state.lockups.roziv = Object.fromEntries(payload);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(fetchRozivLockups.fulfilled, (state, { payload }) => {
        state.lockups.roziv = Object.fromEntries(payload);
      })
      .addMatcher(authenticationApi.endpoints.authenticate.matchFulfilled, (state, { payload }) => {
        state.rozivContractId = payload.data.tge_lockup_contract_address;
      })
      .addMatcher(appApi.endpoints.getAccount.matchFulfilled, (state, { payload }) => {
        if (payload) state.rozivContractId = payload.tge_lockup_contract_address;
      }),
});

export const { lockupsRead } = slice.actions;

export const rozivLockupsReducer = persistSlice<RozivLockupsState>(
  { key: 'rozivLockups', version: 1 },
  slice.reducer,
);
