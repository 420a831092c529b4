import { createSlice } from '@reduxjs/toolkit';
import { createApiThunk } from 'src/shared/api/apiThunk';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { persistSlice } from 'src/shared/store/persistence';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { KNOWN_DECIMALS } from 'src/utils/amounts';
import type { Units } from 'src/utils/decimal';

/** The tokens that the wallet knows by name; the values are the symbols of the server's list. */
export const TokenSymbol = {
  ROZIV: 'ROZIV',
  NEAR: 'NEAR',
  WBTC: 'WBTC',
  ETH: 'ETH',
  /** The bridged one. */
  USDC: 'USDC.e',
  NUSDC: 'USDC',
  USDT: 'USDT',
  WOO: 'WOO',
  AURORA: 'AURORA',
  REF: 'REF',
  NEAT: 'NEAT',
  LNR: 'LNR',
} as const;
export type TokenSymbol = (typeof TokenSymbol)[keyof typeof TokenSymbol];

export interface TokenMetadata {
  symbol: string;
  name: string;
  /** Some answers lack them. Until they are known, no amount of the token can be told or sent. */
  decimals?: number;
  /** Absent or empty for NEAR itself. */
  contract_address?: string;
  icon_url: string;
  description?: string;
  chain?: string;
  /** Which chains the token lives on, in words. */
  multichain_description?: string;
}

export interface TokensState {
  /** By symbol, in the order of the server's list. */
  metadataList: Record<string, TokenMetadata>;
  /** Where older builds kept what the `rozivNetwork` slice holds now. */
  rozivContractId: string;
  rozivPerStep?: Units;
  stepsPerRozivLocal?: number;
}

const initialState: TokensState = { metadataList: {}, rozivContractId: '' };

export const fetchTokens = createApiThunk('api/fetchTokens', async () => {
  const answer = await httpClient.get<{ data: TokenMetadata[] }>(path`/api/v1/tokens_metadata.json`);
  return answer.data.data;
});

const slice = createSlice({
  name: 'tokens',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(fetchTokens.fulfilled, (state, { payload }) => {
        const known = state.metadataList;
        state.metadataList = Object.fromEntries(
          payload.map((token) => {
            const { symbol, contract_address, decimals = KNOWN_DECIMALS[symbol] } = token;
            const before = known[symbol]?.contract_address === contract_address ? known[symbol] : undefined;
            return [symbol, { ...token, decimals: decimals ?? before?.decimals }];
          }),
        );
      }),
});

export const tokensReducer = persistSlice<TokensState>({ key: 'tokens', version: 1 }, slice.reducer);
