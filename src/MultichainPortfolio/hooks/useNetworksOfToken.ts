import { useMemo } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import { getNetworkById } from '../store/multichainSelectors';
import {
  makeGetBalanceOnNetwork,
  makeGetDistributions,
  makeGetNetworksOfToken,
  type ChainInterface,
} from '../store/networksOfToken';

export const useMultichainTokenNetwork = (networkId: string) => useAppSelector(getNetworkById(networkId));

export const useMultichainTokenNetworks = (symbol: string, chainInterface?: ChainInterface) =>
  useAppSelector(useMemo(() => makeGetNetworksOfToken(symbol, chainInterface), [symbol, chainInterface]));

export const useMultichainTokenDistributions = (symbol: string, chainInterface?: ChainInterface) =>
  useAppSelector(useMemo(() => makeGetDistributions(symbol, chainInterface), [symbol, chainInterface]));

export const useMultichainTokenBalanceOnNetwork = (symbol: string, networkId: string) =>
  useAppSelector(useMemo(() => makeGetBalanceOnNetwork(symbol, networkId), [symbol, networkId]));
