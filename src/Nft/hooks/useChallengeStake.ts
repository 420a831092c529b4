import { useRef, useState } from 'react';
import { changeOnce } from 'src/shared/api/changeOnce';
import { useAppStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { ChallengeState } from '../store/enums';
import { getChallenge, getPlayer, submitChallengeStake } from '../store/heroRequests';
import type { Challenge } from '../store/records';

/** Sets the wager of a battle that was run. It is taken once, whichever answers get lost. */
export function useChallengeStake(
  onSuccess: (challenge: Challenge) => void,
  onError: (error: unknown) => void,
) {
  const store = useAppStore();
  const { dispatch } = store;
  const [loading, setLoading] = useState(false);
  const isRunning = useRef(false);

  const submit = (challengeId: string, stake: number) =>
    changeOnce(
      watchSession(store),
      () => dispatch(submitChallengeStake({ challengeId, stake })).unwrap(),
      async () => {
        const now = await dispatch(getChallenge({ challengeId })).unwrap();
        return now.state === ChallengeState.submitted && now;
      },
    );

  return {
    loading,
    async makeRequest(challengeId: string, stake: number): Promise<void> {
      if (isRunning.current) return;
      isRunning.current = true;
      setLoading(true);
      try {
        onSuccess(await submit(challengeId, stake));
      } catch (error) {
        onError(error);
      } finally {
        isRunning.current = false;
        setLoading(false);
        // The balance is read after a refusal too: the shown one may be why.
        void dispatch(getPlayer());
      }
    },
  };
}
