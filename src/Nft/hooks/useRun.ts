import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import type { EventParams } from 'platform/analyticsServices/types';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useAppStore } from 'src/shared/store/hooks';
import { nftEvent } from '../events';
import { getNftGameStatus } from '../store/nftGameSelectors';
import { nftGameActions } from '../store/nftGameSlice';
import { GameStatus } from '../store/run';
import { useGameStatus } from './useGameplay';

const { IDLE, STARTED, PAUSED, FINISHED, EXPIRED } = GameStatus;

const EVENTS = {
  [IDLE]: nftEvent.NFT_BATTLE_COUNTDOWN_APPEAR,
  [STARTED]: nftEvent.NFT_BATTLE_GAMEPLAY_STARTS,
  [PAUSED]: nftEvent.NFT_BATTLE_GAMEPLAY_PAUSE,
  [FINISHED]: nftEvent.NFT_BATTLE_GAMEPLAY_ENDS,
  [EXPIRED]: nftEvent.NFT_BATTLE_GAMEPLAY_TIMEOUT,
};

interface Listener {
  /** Sent with each step of the run. */
  eventDetails: EventParams;
  onFinish: () => void;
}

/** A run as its screen sees it, and what the screen can do with it. It stands still while the user is elsewhere. */
export function useRun({ eventDetails, onFinish }: Listener) {
  const { dispatch, getState } = useAppStore();
  const isFocused = useIsFocused();
  const current = useGameStatus();
  const [status, setStatus] = useState(current);
  // The game's home makes itself ready for the next run while this screen still slides away.
  if (status !== current && (isFocused || current !== IDLE)) setStatus(current);

  const before = useRef<GameStatus>(undefined);
  const tell = useEffectEvent(() => {
    const isResumed = status === STARTED && before.current === PAUSED;
    before.current = status;
    analytics.trackEvent(isResumed ? nftEvent.NFT_BATTLE_GAMEPLAY_PAUSE_CLOSE : EVENTS[status], eventDetails);
    if (status === FINISHED) onFinish();
  });
  useEffect(() => tell(), [status]);

  const [actions] = useState(() => {
    const set = (next: GameStatus) => void dispatch(nftGameActions.setGameStatus(next));
    const turn = (from: GameStatus, to: GameStatus) => () => {
      if (getNftGameStatus(getState()) === from) set(to);
    };
    return {
      start: turn(IDLE, STARTED),
      pause: turn(STARTED, PAUSED),
      resume: turn(PAUSED, STARTED),
      /** Makes room for the next one. */
      reset: () => set(IDLE),
      end: () => set(FINISHED),
    };
  });
  const { pause } = actions;
  useAppState({ appStateDidChange: (state) => state !== 'active' && pause() });
  useFocusEffect(useCallback(() => pause, [pause]));
  return { status, ...actions };
}
