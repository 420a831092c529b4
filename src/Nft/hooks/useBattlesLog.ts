import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import {
  CardType,
  getCardTypeForChallenge,
  getCardTypeForInvitation,
  getProfitForChallenge,
  getStake,
} from '../friends/cards';
import { isSettleable, isVoid, readBattles, settleExpired } from '../friends/settleExpired';
import { ChallengeState } from '../store/enums';
import {
  archiveChallengeInvitations,
  cancelChallenge,
  getChallenge,
  getChallengeInvitations,
  getPlayer,
} from '../store/heroRequests';
import { getBattles, getInvitations, getSentTabSwipeAnimationShown } from '../store/nftGameSelectors';
import { nftGameActions } from '../store/nftGameSlice';
import { hasPaidRun } from '../store/paidRuns';
import type { Challenge, ChallengeInvitation, Player } from '../store/records';
import { useFriendsBattlesFeature } from './useFriendsBattlesFeature';
import { useLateReload } from './useLateReload';
import { usePlayer } from './usePlayer';
import { useShareChallenge } from './useShareChallenge';

interface CardItem {
  id: string;
  type: CardType;
  prize: number;
  profit?: number;
  /** In Unix seconds. */
  expiresAt: number;
  onShowResults: () => void;
  /** The card has shown what the battle has brought. */
  onProfitSeen: () => void;
  /** Its time is up. */
  onExpired: () => void;
}

export interface ChallengeCardItem extends CardItem {
  /** Absent while there is no score that a friend could beat. */
  onShare?: () => void;
  onDelete: () => void;
  /** Absent like `onShare`. */
  onShowPendingBattle?: () => void;
}

export interface InvitationCardItem extends CardItem {
  player: Pick<Player, 'username' | 'first_name'> & { avatar_url?: string | null };
  onShowInvitation: () => void;
}

interface Callbacks {
  onShowBattleResults: (challenge: Challenge) => void;
  onShowInvitationResults: (invitation: ChallengeInvitation) => void;
  onShowPendingBattle: (challenge: Challenge) => void;
  /** Nobody can accept a battle before it has a wager. */
  onSetStake: (challenge: Challenge) => void;
  onShowInvitation: (invitation: ChallengeInvitation) => void;
}

/**
 * What the log does with a battle. The refund of an expired one is claimed once its card has shown it and the server has it
 * ready. From then on the battle is hidden, though a list that was read earlier still has it.
 */
type Phase = 'deleting' | 'refundSeen' | 'refundClaimed';

const without =
  <Item extends { id: string }>(...ids: string[]) =>
  (items: Item[]) =>
    items.filter(({ id }) => !ids.includes(id));

/** The friends battles that the player has made, and those to which friends have invited the player. */
export function useBattlesLog(callbacks: Callbacks) {
  const store = useAppStore();
  const { dispatch } = store;
  const playerId = usePlayer()?.id;
  const shareChallenge = useShareChallenge();
  const [listed, changeBattles] = useWorkingList(useAppSelector(getBattles));
  const [phases, setPhases] = useState<Partial<Record<string, Phase>>>({});
  /** Battles that are no longer in the phase `from` stay where they are. */
  const advance = (ids: string[], from: Phase | undefined, to: Phase | undefined) =>
    setPhases((known) => {
      const moved = ids.filter((id) => known[id] === from).map((id) => [id, to]);
      return { ...known, ...Object.fromEntries(moved) };
    });
  const battles = useMemo(
    () => listed.filter((battle) => phases[battle.id] !== 'refundClaimed' && !isVoid(battle)),
    [listed, phases],
  );
  const [invitations, changeInvitations] = useWorkingList(useAppSelector(getInvitations));
  const [seenResults, setSeenResults] = useState<ReadonlySet<string>>(new Set());
  const records = useFreshRecords(seenResults, [battles, invitations]);

  const reloadBattles = useCallback(() => readBattles(store), [store]);
  const reloadInvitations = useCallback(() => dispatch(getChallengeInvitations()), [dispatch]);
  const [overdue, setOverdue] = useState<ReadonlySet<string>>(new Set());
  const expire = (id: string) => setOverdue((ids) => new Set(ids).add(id));
  useLateReload(
    reloadBattles,
    battles.some(
      (battle) =>
        phases[battle.id] === 'refundSeen' ||
        (overdue.has(battle.id) && getCardTypeForChallenge(battle, seenResults) === CardType.PENDING),
    ),
  );
  useLateReload(
    reloadInvitations,
    invitations.some(({ id, status }) => status !== 'completed' && overdue.has(id)),
  );
  const see = (challengeId: string) => setSeenResults((seen) => new Set(seen).add(challengeId));

  const deleteChallenge = async (id: string) => {
    advance([id], undefined, 'deleting');
    const isDeleted = cancelChallenge.fulfilled.match(await dispatch(cancelChallenge({ challengeId: id })));
    if (isDeleted) {
      const cancel = (battle: Challenge) =>
        battle.id === id ? { ...battle, state: ChallengeState.cancelled } : battle;
      changeBattles((items) => items.map(cancel));
      void dispatch(getPlayer());
    } else {
      await reloadBattles();
    }
    advance([id], 'deleting', undefined);
  };

  // Refunds are claimed for all expired battles at once, as soon as one has shown its own.
  const expired = battles.filter(({ state }) => state === ChallengeState.expired).map(({ id }) => id);
  const claimable = battles.filter((battle) => phases[battle.id] === 'refundSeen' && isSettleable(battle));
  const claim = useEffectEvent(() => {
    const ids = claimable.map(({ id }) => id);
    advance(ids, 'refundSeen', 'refundClaimed');
    settleExpired(store, claimable).catch(() => {
      // They are there again at the next load.
      changeBattles(without(...ids));
      advance(ids, 'refundClaimed', undefined);
    });
  });
  const claimableIds = claimable.map(({ id }) => id).join();
  useEffect(() => {
    if (claimableIds) claim();
  }, [claimableIds]);

  const getBattleItem = (challenge: Challenge): ChallengeCardItem => {
    const { id } = challenge;
    const type = getCardTypeForChallenge(challenge, seenResults);
    const isDeleting = phases[id] === 'deleting';
    const record = type === CardType.COMPLETED && !challenge.payout ? records[id] : challenge;
    const hasScore = challenge.state !== ChallengeState.initiated;
    const share = () =>
      challenge.state === ChallengeState.awaiting_stake
        ? callbacks.onSetStake(challenge)
        : void shareChallenge(challenge).catch(() => undefined);
    return {
      id,
      type: isDeleting ? CardType.DELETED : type,
      prize: 2 * getStake(challenge),
      profit: isDeleting ? undefined : getProfitForChallenge(record, seenResults, playerId),
      expiresAt: challenge.expires_at,
      onShare: hasScore ? share : undefined,
      onDelete: () => void deleteChallenge(id),
      onShowResults: () => callbacks.onShowBattleResults(challenge),
      onShowPendingBattle: hasScore ? () => callbacks.onShowPendingBattle(challenge) : undefined,
      onProfitSeen: () =>
        type === CardType.EXPIRED ? advance(expired, undefined, 'refundSeen') : changeBattles(without(id)),
      onExpired: () => expire(id),
    };
  };

  const getInvitationItem = (invitation: ChallengeInvitation): InvitationCardItem => {
    const { id, challenge_id } = invitation;
    const known = getCardTypeForInvitation(invitation, seenResults);
    // Whoever has accepted it, and has yet to run, can do so.
    const type = known === CardType.ACCEPTED && hasPaidRun(id)(store.getState()) ? CardType.INVITED : known;
    return {
      id,
      type,
      prize: 2 * getStake(invitation),
      profit: getProfitForChallenge(records[challenge_id], seenResults, playerId),
      expiresAt: invitation.expires_at,
      player: {
        username: invitation.challenger_username,
        first_name: invitation.challenger_first_name,
        avatar_url: invitation.challenger_avatar_url,
      },
      onShowInvitation: () => callbacks.onShowInvitation(invitation),
      onShowResults: () => callbacks.onShowInvitationResults(invitation),
      onProfitSeen() {
        changeInvitations(without(id));
        void dispatch(archiveChallengeInvitations({ invitationIds: [id] }));
      },
      onExpired: () => expire(id),
    };
  };

  return {
    areFriendsBattlesEnabled: useFriendsBattlesFeature(),
    challenges: {
      items: battles.map(getBattleItem),
      onRefresh: reloadBattles,
      /** The player has seen the results. */
      onBattleCompleted: ({ id }: Challenge) => see(id),
    },
    invitations: {
      items: invitations.map(getInvitationItem),
      onRefresh: reloadInvitations,
      onInvitationCompleted({ id, challenge_id }: ChallengeInvitation) {
        const complete = (invitation: ChallengeInvitation) =>
          invitation.id === id ? { ...invitation, status: 'completed' } : invitation;
        changeInvitations((items) => items.map(complete));
        see(challenge_id);
      },
    },
    firstPendingBattleSwipeAnimationShown: useAppSelector(getSentTabSwipeAnimationShown),
    onFirstPendingBattleSwipeAnimationShown: () =>
      void dispatch(nftGameActions.setSentTabSwipeAnimationShown()),
  };
}

/** A list whose changes on the screen last until it is loaded anew. */
function useWorkingList<Item>(loaded: Item[]) {
  const [working, setWorking] = useState({ loaded, items: loaded });
  const isCurrent = working.loaded === loaded;
  if (!isCurrent) setWorking({ loaded, items: loaded });
  const change = (update: (items: Item[]) => Item[]) =>
    setWorking((state) => ({ ...state, items: update(state.items) }));
  return [isCurrent ? working.items : loaded, change] as const;
}

/** Reads battles whose results were seen once more: the lists may be older than their payouts. */
function useFreshRecords(seen: ReadonlySet<string>, lists: readonly unknown[]) {
  const { dispatch } = useAppStore();
  const [records, setRecords] = useState<Partial<Record<string, Challenge>>>({});
  const read = useEffectEvent(() => {
    for (const challengeId of seen) {
      if (records[challengeId]) continue;
      void dispatch(getChallenge({ challengeId })).then((answer) => {
        if (getChallenge.fulfilled.match(answer))
          setRecords((known) => ({ ...known, [challengeId]: answer.payload }));
      });
    }
  });
  // One that could not be read is tried again with the next change of the lists.
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the lists are the trigger
  useEffect(read, [seen, ...lists]);
  return records;
}
