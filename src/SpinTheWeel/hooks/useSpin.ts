import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { useAppStore } from 'src/shared/store/hooks';
import { getStWSkipAd } from 'src/shared/store/settings/settingsSelectors';
import { SpinState } from 'src/shared/ui/CasinoWheel/CasinoWheel';
import { isSameId } from 'src/utils/ids';
import { sleep } from 'src/utils/sleep';
import { spinEvent } from '../events';
import type { PrizeSection } from '../store/records';
import { spinOnce } from '../store/wheelOperations';
import { getWheelModel } from './useSpinTheWheel';
import { useSpinAd } from './useSpinAd';

const TIME_BEFORE_AD = 2000;

interface Endings {
  /** The section is absent when the app knows none for the prize. */
  onSpun: (section: PrizeSection | undefined) => void;
  onNoAd: () => void;
  onFailed: (error: unknown) => void;
}

/** A spin costs an ad. Whoever leaves before the ad has ended gets neither. */
export function useSpin(isFocused: boolean, endings: Endings) {
  const { dispatch, getState } = useAppStore();
  const ad = useSpinAd();
  const [state, setState] = useState(SpinState.stopped);
  const current = useRef<symbol>(undefined);

  const stop = () => {
    if (!current.current) return;
    current.current = undefined;
    ad.cancel();
    setState(SpinState.stopped);
  };
  const stopUnseen = useEffectEvent(stop);
  useEffect(() => (isFocused ? stopUnseen : undefined), [isFocused]);

  const spin = async () => {
    if (current.current || !getWheelModel(getState()).canMakeASpin) return;
    const run = Symbol('spin');
    const isLeft = () => current.current !== run;
    current.current = run;
    analytics.trackEvent(spinEvent.SPIN_CLICKED);
    setState(SpinState.spinning);

    await sleep(TIME_BEFORE_AD);
    if (isLeft()) return;
    const wasAdShown = getStWSkipAd(getState()) || (await ad.play());
    if (isLeft()) return;
    if (!wasAdShown) {
      endings.onNoAd();
      return stop();
    }

    analytics.trackEvent(spinEvent.AD_COMPLETED);
    try {
      const { reward } = await dispatch(spinOnce());
      const section = getWheelModel(getState()).sections.find(({ id }) => isSameId(id, reward?.config_id));
      analytics.trackEvent(spinEvent.PRIZE_SPINNED, { prize: section?.value });
      if (!isLeft()) endings.onSpun(section);
    } catch (error) {
      if (!isLeft()) endings.onFailed(error);
    }
    if (!isLeft()) stop();
  };

  return { state, isAdLoading: ad.isLoading, spin: () => void spin(), stop };
}
