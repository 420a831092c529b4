import { addMonths, differenceInDays, differenceInMonths, fromUnixTime } from 'date-fns';
import { getRozivDecimals } from 'src/shared/chain/balances/balancesSelectors';
import { getAvailableBalance, getLockedBalance } from 'src/shared/chain/lockups/rozivLockupsSelectors';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { formatBalance } from 'src/utils/amounts';

/** When the token was generated, in seconds since the epoch. */
const feature_tge_timestamp = featureFlag('feature_tge_timestamp', 1663059600);
const feature_months_to_unlock_roziv = featureFlag('feature_months_to_unlock_roziv', 24);

/** How far the time over which lock-ups unlock has run, in whole days and months of the local calendar. */
export function getUnlockPeriod(start: Date, months: number, now = new Date()) {
  const end = addMonths(start, months);
  const totalDays = differenceInDays(end, start);
  const daysPassed = Math.max(0, differenceInDays(now, start));
  return {
    months,
    daysPassed,
    monthsPassed: Math.max(0, differenceInMonths(now, start)),
    daysLeft: Math.max(0, differenceInDays(end, now)),
    percent: daysPassed < totalDays ? (daysPassed * 100) / totalDays : 100,
  };
}

export const useUnlockPeriod = () =>
  getUnlockPeriod(
    fromUnixTime(useFeatureFlag(feature_tge_timestamp)),
    useFeatureFlag(feature_months_to_unlock_roziv),
  );

/** The Roziv that still wait in the user's lock-ups, and for how long. */
export function useRozivUnlockingBalanceProgress() {
  const { daysLeft, percent } = useUnlockPeriod();
  const unlocking = useAppSelector((state) =>
    formatBalance(getLockedBalance(state).minus(getAvailableBalance(state)), getRozivDecimals(state)),
  );
  return { unlocking, daysLeft, progress: Math.trunc(percent) };
}
