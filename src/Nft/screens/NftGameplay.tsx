import { useRef, useState } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { ConfirmationPopup } from '../components/ConfirmationPopup';
import { ErrorPopup, type ErrorPopupHandle } from '../components/ErrorPopup';
import { Field } from '../components/Gameplay/Field';
import { Finish } from '../components/Gameplay/Finish/Finish';
import { FinishChallenge } from '../components/Gameplay/Finish/FinishChallenge';
import { Paused } from '../components/Gameplay/Paused/Paused';
import { Timeout } from '../components/Gameplay/Timeout/Timeout';
import { LoadingState } from '../components/LoadingState';
import { nftEvent } from '../events';
import { useBattle } from '../hooks/useBattle';
import { useOpenSummary } from '../hooks/useBattleSummary';
import { useRun } from '../hooks/useRun';
import { InterruptedError } from '../model/Battle';
import type { NftParams } from '../Navigator';
import { ApiAcceptChallengeErrorCode, ApiCreateChallengeErrorCode, BattleMode } from '../store/enums';
import { nftGameActions } from '../store/nftGameSlice';
import { isRefusedFor } from '../store/refusals';
import { GameStatus } from '../store/run';

const messages = {
  popupTitle: { id: 'Nft.screens.NftGameplay.popupTitle', defaultMessage: 'Are you sure?' },
  popupSubtitle: {
    id: 'Nft.screens.NftGameplay.popupSubtitle',
    defaultMessage: 'If you cancel you will lose 1 point of energy.',
  },
  popupSubtitleAccepted: {
    id: 'Nft.screens.NftGameplay.popupSubtitleAccepted',
    defaultMessage: 'By quitting you will lose 1 energy point and this battle will be no longer available.',
  },
  popupQuit: { id: 'Nft.screens.NftGameplay.popupQuit', defaultMessage: 'Quit' },
  popupGoBack: { id: 'Nft.screens.NftGameplay.popupGoBack', defaultMessage: 'Go back' },
  battleCapReachedPopupTitle: {
    id: 'Nft.screens.NftGameplay.battleCapReachedPopupTitle',
    defaultMessage: 'Battle cap reached',
  },
  battleCapReachedPopupSubtitle: {
    id: 'Nft.screens.NftGameplay.battleCapReachedPopupSubtitle',
    defaultMessage: "You've reached the maximum of 20 Battles. Delete or play a Battle to continue.",
  },
  battleExpiredPopupTitle: {
    id: 'Nft.screens.NftGameplay.battleExpiredPopupTitle',
    defaultMessage: 'Battle Expired',
  },
  battleExpiredPopupSubtitle: {
    id: 'Nft.screens.NftGameplay.battleExpiredPopupSubtitle',
    defaultMessage: 'This link is not available anymore.',
  },
  battleDeletedPopupTitle: {
    id: 'Nft.screens.NftGameplay.battleDeletedPopupTitle',
    defaultMessage: 'Battle Deleted',
  },
  battleDeletedPopupSubtitle: {
    id: 'Nft.screens.NftGameplay.battleDeletedPopupSubtitle',
    defaultMessage: 'This link is not available anymore.',
  },
  battleTakenPopupTitle: {
    id: 'Nft.screens.NftGameplay.battleTakenPopupTitle',
    defaultMessage: 'Battle Taken',
  },
  battleTakenPopupSubtitle: {
    id: 'Nft.screens.NftGameplay.battleTakenPopupSubtitle',
    defaultMessage: 'This link has been claimed by another user.',
  },
  battleNotFoundPopupTitle: {
    id: 'Nft.screens.NftGameplay.battleNotFoundPopupTitle',
    defaultMessage: 'Battle not found',
  },
  battleNotFoundPopupSubtitle: {
    id: 'Nft.screens.NftGameplay.battleNotFoundPopupSubtitle',
    defaultMessage:
      'The battle may have been played by someone else, cancelled by the sender, or it expired.',
  },
  notEnoughEnergyPopupTitle: {
    id: 'Nft.screens.NftGameplay.notEnoughEnergyPopupTitle',
    defaultMessage: 'Not enough Energy',
  },
  notEnoughEnergyPopupSubtitle: {
    id: 'Nft.screens.NftGameplay.notEnoughEnergyPopupSubtitle',
    defaultMessage: 'To play this challenge, please recharge your energy.',
  },
  notEnoughBattleCoinsPopupTitle: {
    id: 'Nft.screens.NftGameplay.notEnoughBattleCoinsPopupTitle',
    defaultMessage: 'Not enough Battle Coins',
  },
  notEnoughBattleCoinsPopupSubtitle: {
    id: 'Nft.screens.NftGameplay.notEnoughBattleCoinsPopupSubtitle',
    defaultMessage: 'To play this challenge, please top up.',
  },
  battleInterruptedPopupTitle: {
    id: 'Nft.screens.NftGameplay.battleInterruptedPopupTitle',
    defaultMessage: 'Battle interrupted',
  },
  battleInterruptedPopupSubtitle: {
    id: 'Nft.screens.NftGameplay.battleInterruptedPopupSubtitle',
    defaultMessage: 'Result coming soon. Avoid app closure during battles.',
  },
  loadingTitle: { id: 'Nft.screens.NftGameplay.loadingTitle', defaultMessage: 'Preparing a new battle' },
  loadingScoreTitle: {
    id: 'Nft.screens.NftGameplay.loadingScoreTitle',
    defaultMessage: 'Collecting your battle data',
  },
  loadingSubtitle: {
    id: 'Nft.screens.NftGameplay.loadingSubtitle',
    defaultMessage: 'This can take a few seconds...',
  },
} satisfies Record<string, MessageDescriptor>;

type Titled<Key> = Key extends `${infer Name}PopupTitle` ? Name : never;

const refuse = (reason: string | number, name: Titled<keyof typeof messages>) => ({
  reason,
  title: messages[`${name}PopupTitle`],
  subtitle: messages[`${name}PopupSubtitle`],
});

/** Why there is no friends battle: the first reason that fits is told. */
const refusals = [
  refuse(ApiCreateChallengeErrorCode.BATTLE_CAP_REACHED, 'battleCapReached'),
  refuse(ApiAcceptChallengeErrorCode.BATTLE_EXPIRED, 'battleExpired'),
  refuse(ApiAcceptChallengeErrorCode.BATTLE_CANCELLED, 'battleDeleted'),
  refuse(ApiAcceptChallengeErrorCode.BATTLE_TAKEN, 'battleTaken'),
  refuse(ApiAcceptChallengeErrorCode.NOT_ENOUGH_ENERGY, 'notEnoughEnergy'),
  refuse(ApiAcceptChallengeErrorCode.NOT_ENOUGH_BATTLE_COINS, 'notEnoughBattleCoins'),
  refuse(404, 'battleNotFound'),
];

const interruption = refuse('interrupted', 'battleInterrupted');

/** One run, from the battle's preparation to its score. */
export function NftGameplay({ route }: ScreenProps<'NftGameplay'>) {
  const dispatch = useAppDispatch();
  const [isReset, setReset] = useState(false);
  useMount(() => {
    // The last run may have left any status.
    dispatch(nftGameActions.resetGame());
    setReset(true);
  });
  return isReset && <Run {...route.params} />;
}

const ARENAS: BattleMode[] = [BattleMode.ARENA, BattleMode.ARENA_TRAINING];

function Run(setup: NftParams['NftGameplay']) {
  const { battlePlayer, expiresAt, arena, invitationId, onFinish } = setup;
  const { mode } = battlePlayer;
  const isArena = ARENAS.includes(mode);
  const hasRival = isArena || mode === BattleMode.FRIENDS_ACCEPT;
  const canQuit = mode === BattleMode.FRIENDS_CREATE || mode === BattleMode.FRIENDS_ACCEPT;
  const eventDetails = { mode, arenaName: arena?.label };

  const { navigate, replace } = useAppNavigation();
  const openSummary = useOpenSummary();
  const errorPopup = useRef<ErrorPopupHandle>(null);
  const quitPopup = useRef<PopupHandle>(null);
  // The screen slides in with what it is going to show.
  const battle = useBattle(setup, isArena ? undefined : 'run');
  const [isOver, setOver] = useState(false);
  const hasQuit = useRef(false);
  useDisableBackNavigation();

  const run = useRun({
    eventDetails,
    onFinish() {
      if (hasQuit.current) return;
      // Nobody may lose to a rival by leaving now.
      if (hasRival) submitToRival();
      else setOver(true);
    },
  });
  const isScored = run.status === GameStatus.FINISHED;
  if (isOver && !isScored) setOver(false);

  const goHome = () => navigate('Nft');
  const leavePopup = () => {
    if (battle.giveUpRetry()) return;
    // The game's home clears the score.
    if (hasRival) battle.submitLater();
    goHome();
  };

  function prepare(): void {
    const onFail = (error: unknown) => {
      const refusal =
        error instanceof InterruptedError
          ? interruption
          : canQuit && refusals.find(({ reason }) => isRefusedFor(error, reason));
      if (!refusal) return errorPopup.current?.show({ error, onButtonPress: prepare });
      const { reason, title, subtitle } = refusal;
      if (reason === ApiCreateChallengeErrorCode.BATTLE_CAP_REACHED)
        analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLECAP);
      errorPopup.current?.show({
        title,
        subtitle,
        buttonText: messages.popupGoBack,
        onButtonPress: leavePopup,
      });
    };
    void battle.prepare({ onDone: () => (battle.isOver() ? showSummary() : run.reset()), onFail });
  }
  useMount(() => {
    if (!isArena) prepare();
  });

  function submitToRival(): void {
    const onFail = () => {
      // A link may have closed this screen meanwhile.
      if (!errorPopup.current) return battle.submitLater();
      errorPopup.current.show({ onButtonPress: submitToRival });
    };
    void battle.submit({ onDone: () => setOver(true), onFail });
  }

  const showSummary = async () => {
    const battleId = battle.getId();
    if (battleId) await openSummary({ battleId, mode, user: battlePlayer, invitationId, onFinish });
  };
  const showResults = () => {
    if (!canQuit) analytics.trackEvent(nftEvent.NFT_BATTLE_SEERESULT_CLICKED, eventDetails);
    void showSummary();
  };
  function submitOwnBattle(): void {
    const challengeId = battle.getId();
    const onDone = () => challengeId && replace('ChallengeStake', { challengeId });
    const onFail = () => errorPopup.current?.show({ onButtonPress: submitOwnBattle });
    void battle.submit({ onDone, onFail });
  }

  const trackRetry = () => analytics.trackEvent(nftEvent.NFT_BATTLE_ENDBATTLESTATE_RETRY_CLICKED, { mode });
  const askToQuit = () => quitPopup.current?.present();
  const quit = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_CANCELBATTLEPOPUP_QUIT_CLICKED);
    hasQuit.current = true;
    battle.begin();
    run.end();
    goHome();
  };

  return (
    <View style={styles.screen}>
      <Field
        player={battlePlayer}
        expiresAt={expiresAt}
        phase={run.status === GameStatus.IDLE ? 'waiting' : isOver ? 'over' : 'running'}
        canQuit={canQuit}
        onStart={() => {
          battle.begin();
          run.start();
        }}
        onBackPress={() => {
          analytics.trackEvent(nftEvent.NFT_BATTLE_TAPTOSTART_BACK_CLICKED);
          askToQuit();
        }}
      />
      {isOver && mode === BattleMode.FRIENDS_CREATE && (
        <FinishChallenge
          player={battlePlayer}
          onContinuePress={() => {
            analytics.trackEvent(nftEvent.NFT_BATTLE_ENDBATTLESTATE_SUBMIT_CLICKED);
            submitOwnBattle();
          }}
          onRetryPress={() => {
            trackRetry();
            prepare();
          }}
          onAdRefillPress={() => {
            analytics.trackEvent(nftEvent.NFT_BATTLE_ADDENERGY, { location: 'gameplay' });
            navigate('AdLoading', { legsId: battlePlayer.nft.id });
          }}
          onBackPress={askToQuit}
        />
      )}
      {isOver && mode !== BattleMode.FRIENDS_CREATE && (
        <Finish
          player={battlePlayer}
          showGreeting={mode === BattleMode.DEMO}
          showRetry={mode === BattleMode.DEMO}
          onContinuePress={showResults}
          onRetryPress={() => {
            trackRetry();
            run.reset();
          }}
        />
      )}
      {run.status === GameStatus.PAUSED && (
        <Paused canQuit={canQuit} expiresAt={expiresAt} onResume={run.resume} onCancel={askToQuit} />
      )}
      {run.status === GameStatus.EXPIRED && <Timeout onContinuePress={showResults} />}
      <Loader isLoading={battle.waitingFor === 'run'} title={messages.loadingTitle} />
      {/* An arena's score is sent under the road. */}
      <Loader isLoading={battle.waitingFor === 'score' && !isArena} title={messages.loadingScoreTitle} />
      <ErrorPopup
        ref={errorPopup}
        // A tap beside it must not cost a score that was played.
        tapBackgroundToClose={!isScored}
        onClose={leavePopup}
      />
      <PopupPresenter
        ref={quitPopup}
        component={ConfirmationPopup}
        tapBackgroundToClose
        forwardProps={{
          title: <FormattedMessage {...messages.popupTitle} />,
          subtitle: (
            <FormattedMessage
              {...(mode === BattleMode.FRIENDS_ACCEPT
                ? messages.popupSubtitleAccepted
                : messages.popupSubtitle)}
            />
          ),
          buttonText: <FormattedMessage {...messages.popupGoBack} />,
          secondaryButtonText: <FormattedMessage {...messages.popupQuit} />,
          onButtonPress: () => analytics.trackEvent(nftEvent.NFT_BATTLE_CANCELBATTLEPOPUP_GOBACK_CLICKED),
          onSecondaryButtonPress: quit,
        }}
      />
    </View>
  );
}

/** One for each thing that is waited for: it keeps its title while it fades. */
const Loader = ({ isLoading, title }: { isLoading: boolean; title: MessageDescriptor }) => (
  <LoadingState
    isLoading={isLoading}
    title={<FormattedMessage {...title} />}
    subtitle={<FormattedMessage {...messages.loadingSubtitle} />}
  />
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.darkPurple } });
