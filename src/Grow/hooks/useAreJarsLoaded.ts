import { growApi } from '../store/growApi';

/** Whether all that the sums of the jars are made of has been read once. Deposits count only with their products. */
export const useAreJarsLoaded = (): boolean =>
  [
    growApi.endpoints.getJars.useQuery(),
    growApi.endpoints.getDeposits.useQuery(),
    growApi.endpoints.getJarProducts.useQuery(),
  ].every(({ currentData }) => currentData);
