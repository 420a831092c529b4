import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { buildSettings } from 'platform/buildSettings';
import { createChainThunk } from 'src/shared/chain/chainThunk';
import { ONE_YOCTO } from 'src/shared/chain/tokenContract';
import { getNetworkString } from 'src/shared/chain/network';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { getEvmTokenId } from './multichainSelectors';
import { portfolioApi } from './portfolioApi';
import type { ChainKeyTokenRecord } from './records';

/** "adding" while the relayed set-up runs, "added" from then on until the server names the token's address. */
export type ChainKeyTokenState = 'default' | 'adding' | 'added';

export interface MultichainState {
  chainKeyTokenState?: ChainKeyTokenState;
  /** The user's token that has an address on EVM networks. */
  evmChainKeyToken?: ChainKeyTokenRecord;
  /** When a set-up began that hasn't brought an address yet, and has not surely failed. In milliseconds. */
  activatedAt?: number;
  /** The token that was given up. The server may go on naming its address for a while, and what goes there is lost. */
  givenUpTokenId?: string;
}

const CHAIN_KEY_CONTRACTS = {
  testnet: 'chain-key-token.roziv.testnet',
  mainnet: 'multichain-keys.roziv',
};

/** Gives away the token that controls the user's EVM address, and with it whatever lies there. */
export const deactivateNetworks = createChainThunk(
  'chain/deactivateNetworks',
  async (account, _: void, { state }): Promise<string | undefined> => {
    const token_id = getEvmTokenId(state);
    if (!token_id) return undefined;
    const network = getNetworkString(state);
    const receiver_id = buildSettings.chainKeyReturnAccounts[network];
    if (!receiver_id) throw new Error('Nobody takes the token back');
    const call = {
      methodName: 'nft_transfer',
      args: { receiver_id, token_id },
      gas: 100,
      deposit: ONE_YOCTO,
    };
    await account.signAndSendTransaction({ receiverId: CHAIN_KEY_CONTRACTS[network], calls: [call] });
    return token_id;
  },
);

const initialState: MultichainState = {};

const slice = createSlice({
  name: 'multichain',
  initialState,
  reducers: {
    setChainKeyTokenState: {
      prepare: (payload: ChainKeyTokenState) => ({ payload, meta: { at: Date.now() } }),
      reducer(state, { payload, meta }: PayloadAction<ChainKeyTokenState, string, { at: number }>) {
        state.chainKeyTokenState = payload;
        if (payload === 'adding') state.activatedAt = meta.at;
        else if (payload === 'default') delete state.activatedAt;
      },
    },
    /** Nobody can say how the set-up has ended. The time of its beginning tells how long to wait for the address. */
    activationLost(state) {
      delete state.chainKeyTokenState;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(deactivateNetworks.fulfilled, (state, { payload }) => {
        state.givenUpTokenId = payload;
        delete state.evmChainKeyToken;
      })
      .addMatcher(portfolioApi.endpoints.getChainKeyTokens.matchFulfilled, (state, { payload }) => {
        const { givenUpTokenId } = state;
        if (!payload.some(({ token_id }) => token_id === givenUpTokenId)) delete state.givenUpTokenId;
        state.evmChainKeyToken = payload.find(
          ({ evm_address, token_id }) => evm_address && token_id !== givenUpTokenId,
        );
        if (!state.evmChainKeyToken) return;
        delete state.activatedAt;
        if (state.chainKeyTokenState === 'added') state.chainKeyTokenState = 'default';
      }),
});

export const multichainActions = slice.actions;
export const multichainReducer = persistSlice<MultichainState>(
  { key: 'multichain', version: 1, whitelist: ['evmChainKeyToken', 'activatedAt'] },
  slice.reducer,
);
