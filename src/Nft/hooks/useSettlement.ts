import { useRef, useState } from 'react';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';
import { useAppDispatch } from 'src/shared/store/hooks';
import type { BattleSummary } from '../store/battleSummary';
import { BattleMode } from '../store/enums';
import {
  acknowledgeArenaBattleResult,
  acknowledgeArenaTrainingBattleResult,
  archiveChallengeInvitations,
  archiveChallenges,
  claimChallengePayout,
  getArenas,
} from '../store/heroRequests';
import { nftGameActions } from '../store/nftGameSlice';

interface Input {
  battleId: string;
  mode: BattleMode;
  invitationId?: string;
}

/**
 * Settles a finished battle with the server, step by step. After a failure the next try begins with the step that has
 * failed: what is paid isn't claimed again, and nothing is put away before it is paid.
 */
export function useSettlement({ battleId: id, mode, invitationId }: Input) {
  const dispatch = useAppDispatch();
  const [isBusy, setBusy] = useState(false);
  const isSameUser = useIsSameUser();
  const doneSteps = useRef(0);

  function getSteps({ payout }: BattleSummary): (() => unknown)[] {
    const claim = async () => {
      if (payout) await dispatch(claimChallengePayout({ payoutIds: [payout.id] })).unwrap();
      if (!isSameUser()) return;
      const invitations = invitationId ? [invitationId] : [];
      const paidOut = mode === BattleMode.FRIENDS_CREATE ? { battles: [id] } : { invitations };
      dispatch(nftGameActions.notePaidOut(paidOut));
    };
    const readArenas = () => dispatch(getArenas());
    const steps = {
      [BattleMode.ARENA]: [() => dispatch(acknowledgeArenaBattleResult({ id })).unwrap(), readArenas],
      [BattleMode.ARENA_TRAINING]: [
        () => dispatch(acknowledgeArenaTrainingBattleResult({ id })).unwrap(),
        readArenas,
      ],
      [BattleMode.FRIENDS_CREATE]: [
        claim,
        () => dispatch(archiveChallenges({ challengeIds: [id] })).unwrap(),
      ],
      [BattleMode.FRIENDS_ACCEPT]: [
        claim,
        () =>
          invitationId && dispatch(archiveChallengeInvitations({ invitationIds: [invitationId] })).unwrap(),
      ],
      [BattleMode.DEMO]: [],
    };
    return steps[mode];
  }

  /** Tells whether all is settled. */
  async function settle(summary: BattleSummary): Promise<boolean> {
    setBusy(true);
    try {
      for (const step of getSteps(summary).slice(doneSteps.current)) {
        await step();
        doneSteps.current += 1;
      }
      return true;
    } catch {
      setBusy(false);
      return false;
    }
  }

  return {
    isBusy,
    settle,
    /** Whether nothing is left to be claimed, though the rest may have failed. */
    isPaid: () => doneSteps.current > 0,
  };
}
