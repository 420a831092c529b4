import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { TokenSymbol } from './tokensSlice';

export const getTokenMetadataList = (state: RootState) => state.tokens.metadataList;

const getTokens = createSelector([getTokenMetadataList], (list) => Object.values(list));

export const getTokenMetadataBySymbol = (symbol: string) => (state: RootState) =>
  getTokenMetadataList(state)[symbol];

export const getTokenMetadataByContractAddress = (contractId: string) => (state: RootState) =>
  getTokens(state).find(({ contract_address }) => contract_address === contractId);

/** The contracts whose balances are read. */
export const getTokenIds = createSelector([getTokens], (tokens) =>
  tokens.map(({ contract_address }) => contract_address).filter((id): id is string => Boolean(id)),
);

export const getContractAddressBySymbol = (symbol: string) => (state: RootState) =>
  symbol === TokenSymbol.NEAR ? symbol.toLowerCase() : getTokenMetadataList(state)[symbol]?.contract_address;
