/*
 * Copies the chain's rate to the store and then raises the stored figure on a timer until a
 * different rate arrives. The ref holds the exact decimal last shown, so each tick builds on it,
 * while the store gets a plain number.
 */
import { useCallback, useEffect, useRef } from 'react';
import { rozivActions } from 'src/shared/chain/rozivNetwork/rozivNetworkSlice';
import { useStepsPerRoziv } from 'src/shared/chain/rozivNetwork/useStepsPerRoziv';
import { useAppState } from 'src/shared/hooks/useAppState';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch } from 'src/shared/store/hooks';
import type { BN } from 'src/utils/decimal';

/** In milliseconds. */
const feature_minting_rate_increasing_interval = featureFlag(
  'feature_minting_rate_increasing_interval',
  60_000,
);

const STEPS_PER_INTERVAL = '0.012';

/** Minting gets harder all the time: between two reads of the chain, the steps shown for a token grow by themselves. */
export function useMintingRateLocalBehavior(): void {
  const dispatch = useAppDispatch();
  const chainRate = useStepsPerRoziv();
  const interval = useFeatureFlag(feature_minting_rate_increasing_interval);
  const shown = useRef<BN>(undefined);

  const show = useCallback(
    (rate: BN | undefined) => {
      shown.current = rate;
      dispatch(rozivActions.setStepsPerRozivLocal(rate?.toNumber()));
    },
    [dispatch],
  );

  useEffect(() => show(chainRate), [chainRate, show]);
  // Coming back to the app drops what was counted up locally and shows the chain's last known rate
  // again.
  useAppState({ didBecomeActive: () => show(chainRate) });

  // Without a chain rate there is nothing to count from, so no timer runs. A new interval restarts
  // the timer but keeps the figure reached.
  useEffect(() => {
    if (!chainRate) return undefined;
    const timer = setInterval(() => show(shown.current?.plus(STEPS_PER_INTERVAL)), interval);
    return () => clearInterval(timer);
  }, [chainRate, interval, show]);
}
