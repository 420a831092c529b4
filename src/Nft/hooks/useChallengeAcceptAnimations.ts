import { useEffect, useEffectEvent, useState } from 'react';
import { useStakes } from './useStakes';

/** The screen comes to rest first. */
const DELAY = 1000;

/** The friend's stake lies in the jar once the battle is known. The user's follows when the user has accepted. */
export function useChallengeAcceptAnimations(stake: number | undefined, onPaid: () => void) {
  const stakes = useStakes(stake ?? 0, true, 'opponent');
  const [isAccepted, setAccepted] = useState(false);
  const [hasOpponentPaid, setOpponentPaid] = useState(false);
  const finish = useEffectEvent(onPaid);
  const { payOpponentStake, payUserStake } = stakes;

  const isKnown = stake !== undefined;
  useEffect(() => {
    if (!isKnown) return;
    let stop: (() => void) | undefined;
    const timer = setTimeout(() => (stop = payOpponentStake(() => setOpponentPaid(true))), DELAY);
    return () => {
      clearTimeout(timer);
      stop?.();
    };
  }, [isKnown, payOpponentStake]);

  const isDue = isAccepted && hasOpponentPaid;
  useEffect(() => (isDue ? payUserStake(() => finish()) : undefined), [isDue, payUserStake]);

  return { stakes, accept: () => setAccepted(true) };
}
