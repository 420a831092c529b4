import { useAppSelector } from 'src/shared/store/hooks';
import type { RozivAmount } from 'src/utils/amounts';
import { getStakedRozivBalance } from '../store/balanceSelectors';

/** The principals of the user's active jars. */
export const useStakedBalance = (): RozivAmount =>
  useAppSelector(getStakedRozivBalance, (a, b) => a.roziv === b.roziv);
