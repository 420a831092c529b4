import { useCallback, useEffect, useState } from 'react';
import { OS } from 'platform/os';
import { random } from 'platform/random';
import { rewardedAds } from 'platform/rewardedAds';
import { requestTrackingPermission } from 'platform/trackingPermission';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { AdState } from './AdState';
import { getAdState } from './metaSelectors';
import { metaActions } from './metaSlice';

type ServerParams = Record<string, string>;

/**
 * Shows rewarded videos of one placement. Other views can follow the state under the key, and a view that is drawn anew
 * goes on with it. Only the instance that was mounted last hears from the ad service. Also returns what makes this
 * instance hear from it again.
 */
export function useIronSource(onReward: (() => void) | undefined, placement: string, givenKey?: string) {
  const { dispatch, getState } = useAppStore();
  const [ownKey] = useState(random.uuid);
  const key = givenKey ?? ownKey;
  const adState = useAppSelector(getAdState(key));

  const change = useCallback(
    (next: AdState) => void dispatch(metaActions.updateAdState({ key, adState: next })),
    [dispatch, key],
  );
  const isAwaited = useCallback(() => getAdState(key)(getState()) === AdState.LOADING, [getState, key]);

  const playIfAvailable = useCallback(async () => {
    try {
      const isAvailable = await rewardedAds.isAvailable();
      // The user may have given up meanwhile.
      if (isAvailable && isAwaited()) await rewardedAds.show(placement);
    } catch {
      change(AdState.ERROR);
    }
  }, [change, isAwaited, placement]);

  const show = useCallback(
    async (serverParams?: ServerParams) => {
      if (OS === 'ios') {
        dispatch(systemActions.setAppTrackingRequested(true));
        await requestTrackingPermission().catch(() => false);
      }
      change(AdState.LOADING);
      if (serverParams) rewardedAds.setServerParams(serverParams);
      await playIfAvailable();
    },
    [change, dispatch, playIfAvailable],
  );
  const cancel = useCallback(() => change(AdState.CLOSED), [change]);

  const playAtLast = useCallback(
    (isAvailable: boolean) => {
      if (isAvailable && isAwaited()) void playIfAvailable();
    },
    [isAwaited, playIfAvailable],
  );
  const listen = useCallback(() => {
    // An ad outlives the view that asked for it: its end has to be noted all the same.
    const fail = () => change(AdState.ERROR);
    rewardedAds.on('opened', () => change(AdState.SHOWING));
    rewardedAds.on('closed', () => change(AdState.CLOSED));
    rewardedAds.on('loadFailed', fail);
    rewardedAds.on('showFailed', fail);
    // An ad that is still awaited doesn't come any more once the view has gone.
    return rewardedAds.on('availabilityChanged', playAtLast);
  }, [change, playAtLast]);
  useEffect(listen, [listen]);
  useEffect(() => (onReward ? rewardedAds.on('rewarded', onReward) : undefined), [onReward]);

  return [adState, { show, cancel }, listen] as const;
}
