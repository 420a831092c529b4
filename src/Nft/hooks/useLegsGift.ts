import { useRef, useState } from 'react';
import { prefetch } from 'platform/picture/prefetch';
import { analytics } from 'src/shared/analytics/analytics';
import { useAppStore } from 'src/shared/store/hooks';
import { sleep } from 'src/utils/sleep';
import { withMinExecutionTime } from 'src/utils/withMinExecutionTime';
import { nftEvent } from '../events';
import { claimLegsGift, getLegsList, getPlayer } from '../store/heroRequests';
import { getOnboardingStage } from '../store/nftGameSelectors';
import { OnboardingStage } from '../store/nftGameSlice';
import type { Legs, Player } from '../store/records';

export enum OpenBoxState {
  BOX_IDLE,
  BOX_OPENING,
  REVEAL,
}

/** In milliseconds. */
const OPENING = 3400;
/** The reveal waits no longer for its picture. */
const PICTURE_PATIENCE = 8000;

interface Callbacks {
  /** The gift could not be opened. Another opening goes on with what is missing. */
  onFailure: () => void;
  /** There is no gift for this player, or no longer. */
  onNoGift: () => void;
}

interface Gift {
  legs: Legs;
  player: Player;
}

const fetchPicture = (url: string) =>
  Promise.race([prefetch(url).catch(() => undefined), sleep(PICTURE_PATIENCE)]);

/** Opens the box with the player's first legs. */
export function useLegsGift({ onFailure, onNoGift }: Callbacks) {
  const { dispatch, getState } = useAppStore();
  const [state, setState] = useState(OpenBoxState.BOX_IDLE);
  const [gift, setGift] = useState<Gift>();
  const isOpening = useRef(false);
  /** They are given once, and kept while anything else is missing. */
  const legs = useRef<Legs>(undefined);

  async function claimLegs(): Promise<Legs | undefined> {
    try {
      return await dispatch(claimLegsGift()).unwrap();
    } catch (error) {
      await dispatch(getPlayer());
      if (getOnboardingStage(getState()) === OnboardingStage.OPEN_BOX) throw error;
      return undefined;
    }
  }

  async function claim(): Promise<Gift | undefined> {
    legs.current ??= await claimLegs();
    if (!legs.current) return undefined;
    // The game's home shows them, and would have to wait for them after the first battle.
    void dispatch(getLegsList());
    const [player] = await Promise.all([dispatch(getPlayer()).unwrap(), fetchPicture(legs.current.url)]);
    return { legs: legs.current, player };
  }

  async function open(): Promise<void> {
    if (isOpening.current) return;
    isOpening.current = true;
    analytics.trackEvent(nftEvent.NFT_BATTLE_ONBOARDING_OPENBOX);
    setState(OpenBoxState.BOX_OPENING);
    try {
      const opened = await withMinExecutionTime(claim, OPENING);
      if (!opened) return onNoGift();
      setGift(opened);
      setState(OpenBoxState.REVEAL);
      analytics.trackEvent(nftEvent.NFT_BATTLE_ONBOARDING_UNBOXED);
    } catch {
      setState(OpenBoxState.BOX_IDLE);
      onFailure();
    } finally {
      isOpening.current = false;
    }
  }

  return { state, open, gift };
}
