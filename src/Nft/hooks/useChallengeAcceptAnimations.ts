import { useLatest } from 'src/shared/hooks/useLatest';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useStakes } from './useStakes';

/** The screen comes to rest first. */
const DELAY = 1000;

/** The friend's stake lies in the jar once the battle is known. The user's follows when the user has accepted. */
export function useChallengeAcceptAnimations(stake: number | undefined, onPaid: () => void) {
  const stakes = useStakes(stake ?? 0, { first: 'opponent' });
  const finish = useLatest(onPaid);
  useTimeout(() => stakes.pay('opponent'), stake === undefined ? undefined : DELAY);
  return { stakes, accept: () => stakes.pay('user', () => finish.current()) };
}
