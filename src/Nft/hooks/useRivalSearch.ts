import { useEffect, useRef, useState } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { useLatest } from 'src/shared/hooks/useLatest';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { navigate } from 'src/shared/navigation/appNavigation';
import { getCurrentRouteName } from 'src/shared/navigation/useCurrentRouteName';
import { useAppStore } from 'src/shared/store/hooks';
import type { PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { RivalSearchContentState as State } from '../components/RivalSearch/states';
import { nftEvent } from '../events';
import { createProfile } from '../store/createProfile';
import { getDeadline } from '../store/getDeadline';
import type {
  Arena,
  ArenaBattle,
  ArenaTicket,
  ArenaTrainingBattle,
  BattlePlayer,
  RacerProfile,
} from '../store/records';
import { RivalFinder } from '../store/RivalFinder';
import { useIsInFront } from './useIsInFront';
import { useStakes } from './useStakes';

/** How long the picture of the rival's legs is waited for. */
const PICTURE_TIME = 2000;
/** How long a popup takes to close. */
const POPUP_EXIT = 300;
/** How long after one popup another can open. */
const POPUP_CHANGE = 500;

interface Match {
  battle: ArenaBattle | ArenaTrainingBattle;
  expiresAt?: number;
  submissionToken?: string;
}

interface Input {
  battlePlayer: BattlePlayer;
  arena: Arena;
  /** An open search, to go on with. */
  initialArenaTicket?: ArenaTicket;
  showNoEnergyError: () => void;
  showNoBCError: () => void;
  /** Nobody can tell yet whether the stake was taken. */
  showUnknownOutcome: (error: unknown) => void;
  /** The match can't be taken up here, or the stake is another one by now and was not taken. */
  onLost: () => void;
}

/** Leads from the swipe to the battle: the stakes go into the jar while the server finds a rival. */
export function useRivalSearch({ battlePlayer, arena, initialArenaTicket, ...input }: Input) {
  const store = useAppStore();
  const callbacks = useLatest(input);
  const isInFront = useIsInFront();
  const stakes = useStakes(arena.stake ?? 0, { animate: arena.stake !== 0, isInFront });

  const [contentState, setContentState] = useState(
    initialArenaTicket ? State.OPPONENT_SEARCHING : State.INITIAL,
  );
  const [ticket, setTicket] = useState(initialArenaTicket);
  const [match, setMatch] = useState<Match>();

  const searchingOpponentFailurePopupRef = useRef<PopupHandle>(null);
  const searchingOpponentCancelledPopupRef = useRef<PopupHandle>(null);
  const noRivalFoundPopupRef = useRef<PopupHandle>(null);

  const track = (event: string) => analytics.trackEvent(event, { name: arena.label });

  /** Phones show one popup at a time, and the user may just be asked whether to quit. */
  const tellInstead = (show: () => void) => {
    searchingOpponentCancelledPopupRef.current?.close();
    setTimeout(show, POPUP_CHANGE);
  };

  const [finder] = useState(
    () =>
      new RivalFinder({
        store,
        battlePlayer,
        arena,
        ticket: initialArenaTicket,
        onTicket: setTicket,
        onFound() {
          setContentState(State.OPPONENT_FOUND);
          searchingOpponentCancelledPopupRef.current?.close();
          track(nftEvent.NFT_BATTLE_ARENA_RIVALFOUND);
        },
        onBattle: (battle, submissionToken) =>
          setMatch({ battle, expiresAt: getDeadline(battle), submissionToken }),
        onNoRival: () => tellInstead(() => noRivalFoundPopupRef.current?.present()),
        onRefused: (lack) =>
          tellInstead(() => {
            const { showNoEnergyError, showNoBCError } = callbacks.current;
            if (lack === 'energy') showNoEnergyError();
            else showNoBCError();
          }),
        onFailed: (error) =>
          tellInstead(() => {
            if (isUnknownOutcome(error)) callbacks.current.showUnknownOutcome(error);
            else searchingOpponentFailurePopupRef.current?.present();
          }),
        onLost: () => tellInstead(() => callbacks.current.onLost()),
        onFoundLate(arenaTicket) {
          // Elsewhere the player is left in peace: the game's home leads to the battle.
          if (['BattleModeSelection', 'Nft'].includes(getCurrentRouteName() ?? ''))
            navigate('RivalSearch', { battlePlayer, arena, arenaTicket });
        },
      }),
  );

  useEffect(() => {
    if (initialArenaTicket) {
      stakes.pay('user');
      void finder.search();
    }
    return () => finder.close();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only the first ticket is one to go on with
  }, [finder]);

  const opponentNftLoadEnd = () => {
    if (contentState !== State.OPPONENT_FOUND) return;
    setContentState(State.OPPONENT_NFT_LOADED);
    stakes.pay('opponent', () => setContentState(State.BATTLE_CREATED));
  };
  useTimeout(opponentNftLoadEnd, match && PICTURE_TIME);

  const quit = async () => {
    if (await finder.quit()) setContentState(State.CANCELLED);
  };

  const profiles = match?.battle.racer_profiles ?? [];
  const isOwn = ({ player_id }: RacerProfile) => player_id === battlePlayer.player.id;

  return {
    ticketExpiresAt: ticket?.expires_at,
    battleId: match?.battle.id,
    battleExpiresAt: match?.expiresAt,
    scoreSubmissionToken: match?.submissionToken,
    userProfile: profiles.find(isOwn) ?? createProfile(battlePlayer),
    opponentProfile: profiles.find((profile) => !isOwn(profile)),
    contentState,
    isGameReady: contentState >= State.OPPONENT_FOUND && contentState <= State.BATTLE_CREATED,
    stakes,

    /** The user has swiped. */
    search() {
      track(nftEvent.NFT_BATTLE_ARENA_SEARCHRIVAL_SWIPE);
      stakes.pay('user', () => {
        setContentState(State.OPPONENT_SEARCHING);
        void finder.search();
      });
    },
    opponentNftLoadEnd,
    close() {
      if (contentState === State.INITIAL) {
        track(nftEvent.NFT_BATTLE_ARENA_SEARCHRIVAL_CLOSE);
        // Coins on their way must not start a search any more.
        stakes.reset();
        void quit();
      } else {
        track(nftEvent.NFT_BATTLE_ARENA_SEARCHING_CLOSE);
        searchingOpponentCancelledPopupRef.current?.present();
      }
    },

    searchingOpponentCancelledPopupRef,
    searchingOpponentCancelledNotConfirmed: () => track(nftEvent.NFT_BATTLE_ARENA_SEARCHING_CLOSE_GOBACK),
    searchingOpponentCancelledConfirmed() {
      track(nftEvent.NFT_BATTLE_ARENA_SEARCHING_CLOSE_CONFIRM);
      void quit();
    },

    searchingOpponentFailurePopupRef,
    noRivalFoundPopupRef,
    searchingOpponentTryAgain() {
      searchingOpponentFailurePopupRef.current?.close();
      setTimeout(() => void finder.search(), POPUP_EXIT);
    },
    /** Back to the swipe. */
    replaceSearchingOpponentState() {
      stakes.reset();
      setContentState(State.INITIAL);
      searchingOpponentFailurePopupRef.current?.close();
    },
  };
}
