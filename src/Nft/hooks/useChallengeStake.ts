import { useRef, useState } from 'react';
import { useAppStore } from 'src/shared/store/hooks';
import { ChallengeState } from '../store/enums';
import { getChallenge, getPlayer, submitChallengeStake } from '../store/heroRequests';
import type { Challenge } from '../store/records';

/** Sets the wager of a battle that was run. It is taken once, whichever answers get lost. */
export function useChallengeStake(onSuccess: (challenge: Challenge) => void, onError: () => void) {
  const { dispatch } = useAppStore();
  const [loading, setLoading] = useState(false);
  const isRunning = useRef(false);

  async function submit(challengeId: string, stake: number): Promise<Challenge> {
    try {
      return await dispatch(submitChallengeStake({ challengeId, stake })).unwrap();
    } catch (error) {
      // Perhaps only the answer was lost. Then the battle waits for friends.
      const now = await dispatch(getChallenge({ challengeId })).unwrap();
      if (now.state === ChallengeState.submitted) return now;
      throw error;
    }
  }

  return {
    loading,
    async makeRequest(challengeId: string, stake: number): Promise<void> {
      if (isRunning.current) return;
      isRunning.current = true;
      setLoading(true);
      try {
        onSuccess(await submit(challengeId, stake));
      } catch {
        onError();
      } finally {
        isRunning.current = false;
        setLoading(false);
        // Also after a refusal: the shown balance may be why.
        void dispatch(getPlayer());
      }
    },
  };
}
