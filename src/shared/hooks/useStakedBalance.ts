import { getStakedRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import type { RozivAmount } from 'src/utils/amounts';

/** The principals of the user's active jars. */
export const useStakedBalance = (): RozivAmount =>
  useAppSelector(getStakedRozivBalance, (a, b) => a.roziv === b.roziv);
