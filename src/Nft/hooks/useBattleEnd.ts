import { useEffect, useEffectEvent, useState } from 'react';
import { keepTrying } from 'src/shared/chain/patience';
import { useAppStore } from 'src/shared/store/hooks';
import { isSettleable, settleExpired } from '../friends/settleExpired';
import { ChallengeState } from '../store/enums';
import { getChallenge } from '../store/heroRequests';
import type { Challenge } from '../store/records';

/** The server closes a battle a moment after its time is up, and makes the refund a little later. */
const DELAY = 3000;
const PAUSE = 1000;
const PATIENCE = 120_000;

interface Callbacks {
  /** Nobody has played. The wager is back. */
  onRefunded: () => void;
  /** A friend has played just in time. */
  onCompleted: () => void;
  onFailed: () => void;
}

/** Finds out how a battle has ended whose time is up, and gets the wager back if nobody has played. It ends with the screen. */
export function useBattleEnd({ id }: Challenge, callbacks: Callbacks) {
  const store = useAppStore();
  const [search, setSearch] = useState<{ delay: number }>();

  const begin = useEffectEvent(async (isWanted: () => boolean) => {
    const readEnd = async () => {
      if (!isWanted()) return null;
      const battle = await store.dispatch(getChallenge({ challengeId: id })).unwrap();
      const isOver =
        battle.state === ChallengeState.completed ||
        (battle.state === ChallengeState.expired && isSettleable(battle));
      return isOver ? battle : undefined;
    };
    try {
      const battle = await keepTrying(readEnd, PAUSE, PATIENCE);
      if (!isWanted()) return;
      if (battle?.state === ChallengeState.completed) return callbacks.onCompleted();
      if (!battle) return callbacks.onFailed();
      await settleExpired(store, [battle]);
      if (isWanted()) callbacks.onRefunded();
    } catch {
      if (isWanted()) callbacks.onFailed();
    }
  });

  useEffect(() => {
    if (!search) return;
    let isWanted = true;
    const timer = setTimeout(() => void begin(() => isWanted), search.delay);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [search]);

  return { onExpired: () => setSearch({ delay: DELAY }), tryAgain: () => setSearch({ delay: 0 }) };
}
