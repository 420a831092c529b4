import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { ChallengeState } from '../store/enums';
import {
  archiveChallengeInvitations,
  archiveChallenges,
  claimChallengePayout,
  getChallenges,
  getPlayer,
} from '../store/heroRequests';
import { getBattles } from '../store/nftGameSelectors';
import { nftGameActions } from '../store/nftGameSlice';
import type { Challenge } from '../store/records';
import { getStake } from './cards';

/** The refund of an expired battle comes a little later than its end. */
export const isSettleable = (challenge: Challenge) => Boolean(challenge.payout) || getStake(challenge) === 0;

/**
 * Claims the refunds of expired battles, and archives the battles that have nothing left to give. Fails when the refunds
 * could not be claimed: their battles stay, so that the next try finds them.
 */
export async function settleExpired(store: WalletStore, challenges: Challenge[]): Promise<void> {
  const { dispatch } = store;
  const session = watchSession(store);
  const settleable = challenges.filter(isSettleable);
  const payoutIds = settleable.flatMap(({ payout }) => (payout ? [payout.id] : []));
  const archive = async (finished: Challenge[]) => {
    if (finished.length > 0 && session.isCurrent())
      await dispatch(archiveChallenges({ challengeIds: finished.map(({ id }) => id) }));
  };
  try {
    if (payoutIds.length > 0) await dispatch(claimChallengePayout({ payoutIds })).unwrap();
  } catch (error) {
    await archive(settleable.filter(({ payout }) => !payout));
    throw error;
  }
  if (session.isCurrent()) dispatch(nftGameActions.notePaidOut({ battles: settleable.map(({ id }) => id) }));
  await archive(settleable);
  if (session.isCurrent()) void dispatch(getPlayer());
}

/** Its time was up before it had a wager: nobody can play it, and there is nothing to give back. */
export const isVoid = (challenge: Challenge) =>
  challenge.state === ChallengeState.expired && getStake(challenge) === 0;

/** Reads the battles that the player has made. Void ones are archived, or they would take up the room of others. */
export async function readBattles({ dispatch, getState }: WalletStore) {
  const answer = await dispatch(getChallenges());
  const challengeIds = getBattles(getState())
    .filter(isVoid)
    .map(({ id }) => id);
  if (challengeIds.length > 0) void dispatch(archiveChallenges({ challengeIds }));
  return answer;
}

/** Archives what has paid out, where that has failed before. */
export function archivePaidOut({ dispatch, getState }: WalletStore): void {
  const { battles, invitations } = getState().nftGame.paidOut;
  if (battles.length > 0) void dispatch(archiveChallenges({ challengeIds: battles }));
  if (invitations.length > 0) void dispatch(archiveChallengeInvitations({ invitationIds: invitations }));
}
