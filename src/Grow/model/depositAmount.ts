import { BN } from 'src/utils/decimal';
import type { LegacyDeposit } from './records';

/** Principal and earnings of a legacy deposit in whole tokens, with two decimals. */
export const getDepositAmount = ({ principal_amount, total_yield_amount }: LegacyDeposit): string =>
  new BN(principal_amount).plus(total_yield_amount ?? 0).toFixed(2);
