/*
 * Turns a transfer amount into base units through the shared hook, taking the decimals of $ROZIV
 * from the store.
 */
import { getRozivDecimals } from 'src/shared/chain/balances/balancesSelectors';
import { useTransferAmount as useUnits } from 'src/shared/hooks/useTransferAmount';
import { useAppSelector } from 'src/shared/store/hooks';
import type { Units } from 'src/utils/decimal';
import type { TransferAmount } from 'src/utils/transferAmount';

export const useTransferAmount = (amount: TransferAmount): TransferAmount<Units> =>
  useUnits(amount, useAppSelector(getRozivDecimals));
