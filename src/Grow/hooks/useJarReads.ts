import { growApi } from '../store/growApi';

/** All that the sums of the jars are made of. Deposits count only with their products. */
export const useJarReads = () => [
  growApi.endpoints.getJars.useQuery(),
  growApi.endpoints.getDeposits.useQuery(),
  growApi.endpoints.getJarProducts.useQuery(),
];

export const useAreJarsLoaded = (): boolean => useJarReads().every(({ currentData }) => currentData);
