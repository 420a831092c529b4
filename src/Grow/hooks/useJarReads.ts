import { allOf, toReading, type Reading } from 'src/shared/store/reading';
import { growApi } from '../store/growApi';

/** All that the sums of the jars are made of. Deposits count only with their products. */
export const useJarReads = () => [
  growApi.endpoints.getJars.useQuery(),
  growApi.endpoints.getDeposits.useQuery(),
  growApi.endpoints.getJarProducts.useQuery(),
];

/** Until it is known, the sums of the jars are a part of the truth, and would look like a loss. */
export const useJarsReading = (): Reading => allOf(...useJarReads().map(toReading));
