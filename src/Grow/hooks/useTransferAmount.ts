import { getRozivDecimals } from 'src/shared/chain/balances/balancesSelectors';
import { useTransferAmount as useBaseUnits } from 'src/shared/hooks/useTransferAmount';
import { useAppSelector } from 'src/shared/store/hooks';
import type { TransferAmount } from 'src/utils/transferAmount';

/** The same amounts of Roziv in base units. */
export const useTransferAmount = (amount: TransferAmount): TransferAmount =>
  useBaseUnits(amount, useAppSelector(getRozivDecimals));
