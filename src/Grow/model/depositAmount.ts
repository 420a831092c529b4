import { BN, type Tokens } from 'src/utils/decimal';
import type { LegacyDeposit } from './records';

/** Principal and earnings of a legacy deposit, with two decimals. */
export const getDepositAmount = ({ principal_amount, total_yield_amount }: LegacyDeposit): Tokens =>
  new BN(principal_amount).plus(total_yield_amount ?? 0).toFixed(2);
