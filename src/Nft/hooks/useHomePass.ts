import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { RootState } from 'src/App/store/rootReducer';
import { useAppNavigation, type Destination } from 'src/shared/navigation/appNavigation';
import { getPaymentRecord } from 'src/shared/payments/paymentNotesSlice';
import { useAppSelector, useAppStore, type WalletStore } from 'src/shared/store/hooks';
import { getMayPlay } from '../store/accessSelectors';
import { BattleMode } from '../store/enums';
import {
  getArenaBattles,
  getArenas,
  getArenaTickets,
  getArenaTrainingBattles,
  getBattleConfigs,
  getChallengeInvitations,
  getLegsList,
  getPlayer,
} from '../store/heroRequests';
import { cacheLegsNftImages } from '../store/legsImages';
import {
  getArenas as getKnownArenas,
  getOnboardingStage,
  getPlayer as getKnownPlayer,
} from '../store/nftGameSelectors';
import { nftGameActions, OnboardingStage } from '../store/nftGameSlice';
import { getStakedRun, hasPaidRun, TRAINING_RUN } from '../store/paidRuns';
import { isToBeRun } from '../store/RivalFinder';
import { getAllLegs } from '../store/nftsSelectors';
import type { ArenaBattle, Legs, Player } from '../store/records';
import { findOpenSearch } from './useOpenSearch';
import { isPutOff, putOffBattle, useVisit } from './useVisit';

/** A newcomer is welcomed by another screen, and sees nothing of this one. */
type HomeState = 'loading' | 'failed' | 'ready' | 'welcoming';

/** What the app knows of a newcomer before a visit has read anything. */
const getKnownFirstSteps = (state: RootState) =>
  getFirstSteps(getOnboardingStage(state), getKnownPlayer(state), getAllLegs(state)[0], true);

const getIsNewcomer = (state: RootState) => getKnownFirstSteps(state) !== undefined;

/**
 * Each visit of the game's home reads the player and the legs, leads a newcomer on, and returns to what is still open:
 * battles and searches. Whoever has gone on by the time that this is known is left in peace.
 */
export function useHomePass() {
  const store = useAppStore();
  const { navigate } = useAppNavigation();
  const mayPlay = useAppSelector(getMayPlay);
  const isNewcomer = useAppSelector(getIsNewcomer);
  const [state, setState] = useState<HomeState>('loading');
  const [attempt, setAttempt] = useState(0);
  const wasLedOn = useRef(false);
  // Once the loader has come in, it stays until the welcome has come over it.
  const [hasLoader, setHasLoader] = useState(!isNewcomer);
  useVisit();

  useFocusEffect(
    useCallback(() => {
      if (!mayPlay) return;
      let isWanted = true;
      const isArrival = !wasLedOn.current;
      if (!isArrival) setHasLoader(false);
      void visit(store, isArrival).then(({ isKnown, screens }) => {
        if (!isWanted) return;
        // A home that has been there once stays, whatever fails later.
        setState((before) =>
          before === 'ready' ? before : isKnown ? 'ready' : screens[0] ? 'loading' : 'failed',
        );
        if (screens[0]) wasLedOn.current = true;
        for (const screen of screens) navigate(...screen);
      });
      return () => {
        isWanted = false;
      };
      // eslint-disable-next-line react-hooks/exhaustive-deps -- another attempt is another visit
    }, [attempt, mayPlay, navigate, store]),
  );

  const retry = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };
  return { state: isNewcomer && !hasLoader ? 'welcoming' : state, retry };
}

interface Findings {
  /** The player and the legs could be read, and the player is past the first steps. */
  isKnown: boolean;
  /** The screens to open over the home, in this order. */
  screens: Destination[];
}

async function visit(store: WalletStore, isArrival: boolean): Promise<Findings> {
  const { dispatch, getState } = store;
  dispatch(nftGameActions.resetGame());
  const reading = dispatch(getPlayer())
    .unwrap()
    .catch(() => undefined);
  const readingLegs = dispatch(getLegsList())
    .unwrap()
    .catch(() => undefined);
  // Who is known for a newcomer is welcomed at once. Whoever comes back from the box may have been given the legs before,
  // which only the server knows.
  const known = getKnownFirstSteps(getState());
  if (known && (isArrival || getOnboardingStage(getState()) !== OnboardingStage.OPEN_BOX))
    return { isKnown: false, screens: [known] };
  const [player, legs] = await Promise.all([reading, readingLegs]);
  // Those in the store: an answer that comes after a log-out is not in there.
  if (legs) void cacheLegsNftImages(getAllLegs(getState()));

  const firstSteps = getFirstSteps(getOnboardingStage(getState()), player, legs?.[0]);
  if (firstSteps) return { isKnown: false, screens: [firstSteps] };
  if (!player || !legs) return { isKnown: false, screens: [] };
  void dispatch(getBattleConfigs());
  return { isKnown: true, screens: await findOpen(store, player, legs[0]) };
}

function getFirstSteps(
  stage: OnboardingStage,
  userPlayer: Player | undefined,
  userNft: Legs | undefined,
  isAtOnce = false,
): Destination | undefined {
  if (stage === OnboardingStage.ONBOARDING) return ['OnboardingStart', { isAtOnce }];
  if (stage === OnboardingStage.OPEN_BOX) return ['OnboardingOpenBox', { isAtOnce }];
  if (stage !== OnboardingStage.DEMO_BATTLES || !userPlayer || !userNft) return undefined;
  return ['OnboardingPractice', { userPlayer, userNft, isAtOnce }];
}

/** What the server still holds open. Of what can't be read, nothing opens. */
async function findOpen(
  { dispatch, getState }: WalletStore,
  player: Player,
  nft: Legs | undefined,
): Promise<Destination[]> {
  const [trainings, tickets, battles, invitations] = await Promise.all([
    dispatch(getArenaTrainingBattles())
      .unwrap()
      .catch(() => undefined),
    dispatch(getArenaTickets())
      .unwrap()
      .catch(() => undefined),
    dispatch(getArenaBattles())
      .unwrap()
      .catch(() => undefined),
    dispatch(getChallengeInvitations())
      .unwrap()
      .catch(() => undefined),
    dispatch(getArenas()),
  ]);
  const toSummaries = (found: { id: string }[] | undefined, mode: BattleMode) =>
    (found ?? [])
      .filter((battle) => !isPutOff(battle))
      .map(({ id }): Destination => ['BattleSummary', { battleId: id, mode }]);
  const state = getState();
  // Training that was paid for right before the app ended.
  const training = getPaymentRecord(TRAINING_RUN)(state) && trainings?.find(isToBeRun(player));
  const arena = getKnownArenas(state).find(({ access }) => access.granted);
  if (training && !isPutOff(training) && arena && nft) {
    // Whoever closes that search is not led back there.
    putOffBattle(training.id);
    return [['RivalSearch', { battlePlayer: { player, nft, mode: BattleMode.ARENA_TRAINING }, arena }]];
  }
  // A friend's battle that was accepted and not run yet: what it cost is spent, and its time runs.
  const accepted = invitations?.find(({ id, status }) => status === 'accepted' && hasPaidRun(id)(state));
  if (accepted && !isPutOff(accepted) && nft) {
    putOffBattle(accepted.id);
    const battlePlayer = { player, nft, mode: BattleMode.FRIENDS_ACCEPT };
    return [['NftGameplay', { battlePlayer, invitationId: accepted.id }]];
  }
  const toTicket = ({ id }: ArenaBattle) => getStakedRun(id)(state)?.ticket ?? [];
  const open = [...(tickets ?? []), ...(battles ?? []).filter(isToBeRun(player)).flatMap(toTicket)];
  return [
    ...toSummaries(trainings, BattleMode.ARENA_TRAINING),
    ...(nft ? findOpenSearch(state, open, { player, nft }) : []),
    // An open search leads to its battle by itself.
    ...(tickets && open.length === 0 ? toSummaries(battles, BattleMode.ARENA) : []),
  ];
}
