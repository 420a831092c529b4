import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RootState } from 'src/App/store/rootReducer';
import { analytics } from 'src/shared/analytics/analytics';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useAppStore, type WalletStore } from 'src/shared/store/hooks';
import { nftEvent } from '../events';
import { feature_nft_friends_battles } from '../flags';
import type { NftParams } from '../Navigator';
import { getChallenge, getLegsList, getPlayer, inviteChallenge } from '../store/heroRequests';
import { getOnboardingStage, getPlayer as getKnownPlayer } from '../store/nftGameSelectors';
import { OnboardingStage } from '../store/nftGameSlice';
import { getAllLegs } from '../store/nftsSelectors';
import type { Challenge, ChallengeInvitation } from '../store/records';

/** "locked": the player has to learn the game first. "closed": there are no battles with friends, or no legs. */
type Access = 'locked' | 'closed' | 'open';

function getAccess(state: RootState): Access {
  if (getOnboardingStage(state) <= OnboardingStage.LIMITED_GAME_MODES) return 'locked';
  return feature_nft_friends_battles.select(state) && getAllLegs(state).length > 0 ? 'open' : 'closed';
}

/** Reads what the game's home reads: right after a sign-in it may not have been open yet. */
async function readGame({ dispatch, getState }: WalletStore): Promise<void> {
  const player = dispatch(getPlayer()).unwrap();
  const legs = dispatch(getLegsList()).unwrap();
  await Promise.allSettled([player, legs]);
  // What is still missing doesn't exist, or could not be read: only then this fails.
  if (getOnboardingStage(getState()) === OnboardingStage.UNAVAILABLE) await player;
  if (getAccess(getState()) !== 'locked') await legs;
}

/** Registers an invitation that came by a link, and reads its battle. */
export function useInvitation(
  { token, invitation: given }: NftParams['ChallengeAccept'],
  onFailed: (error: unknown) => void,
  /** The player is in this battle already: it is paid for. */
  onAccepted: (invitation: ChallengeInvitation) => void,
) {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const [access, setAccess] = useState<Access>();
  const [challenge, setChallenge] = useState<Challenge>();
  const [invitation, setInvitation] = useState(given);
  /** Another try, whenever its button was drawn, registers no second one. */
  const registered = useRef(given);
  const isGone = useRef(false);
  const follow = useLatest(onAccepted);

  async function read(): Promise<void> {
    const isUnread =
      getOnboardingStage(getState()) === OnboardingStage.UNAVAILABLE || getAllLegs(getState()).length === 0;
    if (isUnread) await readGame(store);
    const found = getAccess(getState());
    setAccess(found);
    if (found === 'closed') analytics.trackEvent(nftEvent.NFT_BATTLE_RECEIVEDLINK_NONBETAUSER);
    if (found !== 'open') return;

    if (!isUnread) await dispatch(getPlayer()).unwrap();
    if (!registered.current && token) {
      registered.current = await dispatch(inviteChallenge({ token })).unwrap();
      setInvitation(registered.current);
    }
    const known = registered.current;
    if (!known) return;
    const battle = await dispatch(getChallenge({ challengeId: known.challenge_id })).unwrap();
    const playerId = getKnownPlayer(getState())?.id;
    if (!battle.racer_profiles.some(({ player_id }) => player_id === playerId)) setChallenge(battle);
    else if (!isGone.current) follow.current(known);
  }

  const load = () =>
    void read().catch((error: unknown) => {
      if (!isGone.current) onFailed(error);
    });
  const begin = useEffectEvent(load);
  useEffect(() => {
    isGone.current = false;
    begin();
    return () => void (isGone.current = true);
  }, []);

  return { access, invitation, challenge, load };
}
