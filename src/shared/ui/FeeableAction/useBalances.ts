/*
 * Reads the user's balances from the store and tells whether they cover a quote. The formatted own
 * balance and the feature's `additionalBalance` add up to `available`, and `isAvailableForQuote`
 * tests a quote against that sum. `balances` gives single amounts beside it and has no part in the
 * test.
 */
import { useMemo } from 'react';
import {
  getAvailableMintedAmount,
  getCurrentRozivBalance,
  makeGetFormattedAvailableRozivBalanceWithDecimalPlaces,
} from 'src/shared/chain/balances/balancesSelectors';
import { useAvailableReading } from 'src/shared/chain/balances/balanceReadings';
import { getAvailableBalance } from 'src/shared/chain/lockups/rozivLockupsSelectors';
import { useDeserialization } from 'src/shared/relayer/deserialization';
import type { Quote } from 'src/shared/relayer/metaApi';
import { useAppSelector } from 'src/shared/store/hooks';
import { ZeroAmount, getRozivAmount } from 'src/utils/amounts';
import { BN, toWireAmount, type UnitsBN } from 'src/utils/decimal';
import type { FeeableActionConfigs } from './types';

/** Places of the available balance that a quote's total is compared with. */
export const BALANCE_DECIMAL_PLACES = 6;

/**
 * NaN becomes 0 and a negative amount is raised to 0, so -5 gives 0 while 7 stays 7.
 */
const toUnits = (amount: UnitsBN) => toWireAmount(amount.isNaN() ? 0 : BN.max(0, amount));

/** What the user can pay with, and whether that covers a quote. */
export function useBalances(places: number, configs?: Pick<FeeableActionConfigs, 'additionalBalance'>) {
  // A selector made on each render would lose whatever it has cached; this one is replaced only
  // when `places` changes.
  const getAvailable = useMemo(
    () => makeGetFormattedAvailableRozivBalanceWithDecimalPlaces(places),
    [places],
  );
  const own = useAppSelector(getAvailable);
  const liquid = useAppSelector(getCurrentRozivBalance);
  const tgeLockup = useAppSelector(getAvailableBalance);
  const claim = (useAppSelector(getAvailableMintedAmount) ?? ZeroAmount).roziv;
  const { deserializeTotalAmount } = useDeserialization();
  const available = new BN(own).plus(configs?.additionalBalance ?? 0).toString();

  return {
    /** Until the balance has been read, nothing here is true. */
    reading: useAvailableReading(),
    available,
    // Both sides are compared as ROZIV amounts, and an equal balance is enough: 12.5 of the user's
    // own plus 3 additional covers a total of 15.5.
    isAvailableForQuote: ({ transactions }: Quote) =>
      getRozivAmount(available).gte(deserializeTotalAmount(transactions)),
    balances: { liquid: toUnits(liquid), tgeLockup: toUnits(tgeLockup), claim },
  };
}
