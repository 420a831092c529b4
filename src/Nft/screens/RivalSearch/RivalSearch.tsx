import { useEffect, useEffectEvent, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import freeArena from 'assets/images/hero/arenas/rookie_small.webp';
import { triggerHaptic } from 'platform/haptics';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { analytics } from 'src/shared/analytics/analytics';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppStore } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PopupPresenter } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { AdRefillButton } from '../../components/AdRefillButton';
import { BattlePrize } from '../../components/ChallengeAccept/BattlePrize';
import { PrizeInfoBackground } from '../../components/ChallengeAccept/PrizeInfoBackground';
import { ConfirmationPopup } from '../../components/ConfirmationPopup';
import { ErrorPopup, type ErrorPopupHandle } from '../../components/ErrorPopup';
import { NftBattleFailurePopup } from '../../components/NftBattleFailurePopup';
import { NftBattleV2Background } from '../../components/NftBattleV2Background';
import { FlyingCoins } from '../../components/RivalSearch/FlyingCoins';
import { RivalSearchButton } from '../../components/RivalSearch/RivalSearchButton';
import { RivalsLegs } from '../../components/RivalSearch/RivalsLegs';
import { RivalSearchContentState } from '../../components/RivalSearch/states';
import { nftEvent } from '../../events';
import { useAddEnergy } from '../../hooks/useLegs';
import { useRivalSearch } from '../../hooks/useRivalSearch';
import { getLegs, getPlayer } from '../../store/heroRequests';
import { getArenas } from '../../store/nftGameSelectors';
import { getAllLegs } from '../../store/nftsSelectors';
import type { BattlePlayer, Legs, RacerProfile } from '../../store/records';

const messages = {
  title: { id: 'Nft.screens.RivalSearch.RivalSearch.title', defaultMessage: 'Search for rival' },
  disclaimer: {
    id: 'Nft.screens.RivalSearch.RivalSearch.disclaimer',
    defaultMessage:
      'Battles last around 1 minute. Make sure you have an active internet connection and you don’t close the app.',
  },
  freeDisclaimer: {
    id: 'Nft.screens.RivalSearch.RivalSearch.freeDisclaimer',
    defaultMessage: 'A free Arena to improve your Battle skills before you play for real Battle Coins',
  },
  searchingOpponentCancelledPopupTitle: {
    id: 'Nft.screens.RivalSearch.RivalSearch.searchingOpponentCancelledPopupTitle',
    defaultMessage: 'Are you sure?',
  },
  searchingOpponentCancelledPopupSubtitle: {
    id: 'Nft.screens.RivalSearch.RivalSearch.searchingOpponentCancelledPopupSubtitle',
    defaultMessage: 'If you cancel your Battle, you will lose your progress and 1 Energy Point.',
  },
  searchingOpponentCancelledPopupButtonText: {
    id: 'Nft.screens.RivalSearch.RivalSearch.searchingOpponentCancelledPopupButtonText',
    defaultMessage: 'Keep battling',
  },
  searchingOpponentCancelledPopupSecondaryButtonText: {
    id: 'Nft.screens.RivalSearch.RivalSearch.searchingOpponentCancelledPopupSecondaryButtonText',
    defaultMessage: 'Quit',
  },
  noRivalFoundPopupTitle: {
    id: 'Nft.screens.RivalSearch.RivalSearch.noRivalFoundPopupTitle',
    defaultMessage: 'No rival found..',
  },
  noRivalFoundPopupSubtitle: {
    id: 'Nft.screens.RivalSearch.RivalSearch.noRivalFoundPopupSubtitle',
    defaultMessage: 'We did not find a rival for you to play against. Check back in a few minutes.',
  },
  noRivalFoundPopupButtonText: {
    id: 'Nft.screens.RivalSearch.RivalSearch.noRivalFoundPopupButtonText',
    defaultMessage: 'Close',
  },
  noEnergyPopupTitle: {
    id: 'Nft.screens.RivalSearch.RivalSearch.noEnergyPopupTitle',
    defaultMessage: 'Not enough Energy',
  },
  noEnergyPopupSubtitle: {
    id: 'Nft.screens.RivalSearch.RivalSearch.noEnergyPopupSubtitle',
    defaultMessage: 'To play Arenas, please recharge your energy.',
  },
  noBCPopupTitle: {
    id: 'Nft.screens.RivalSearch.RivalSearch.noBCPopupTitle',
    defaultMessage: 'Not enough Battle Coins',
  },
  noBCPopupSubtitle: {
    id: 'Nft.screens.RivalSearch.RivalSearch.noBCPopupSubtitle',
    defaultMessage: 'To play Arenas, please top up.',
  },
  noBCPopupButtonText: {
    id: 'Nft.screens.RivalSearch.RivalSearch.noBCPopupButtonText',
    defaultMessage: 'Go back',
  },
  newStakePopupTitle: {
    id: 'Nft.screens.RivalSearch.RivalSearch.newStakePopupTitle',
    defaultMessage: 'The wager has changed',
  },
  newStakePopupSubtitle: {
    id: 'Nft.screens.RivalSearch.RivalSearch.newStakePopupSubtitle',
    defaultMessage: 'A Battle in this Arena now takes {stake, number} Battle Coins.',
  },
  newStakePopupButtonText: {
    id: 'Nft.screens.RivalSearch.RivalSearch.newStakePopupButtonText',
    defaultMessage: 'Continue',
  },
};

/** How long "get ready" can be read before the run. */
const GETTING_READY = 1000;

/** The run counts the Power of the legs that were staked, which needn't be those that the screen came with. */
const withRacingLegs = (battlePlayer: BattlePlayer, profile: RacerProfile, known: Legs[]): BattlePlayer => ({
  ...battlePlayer,
  nft: {
    ...(known.find(({ id }) => id === profile.legs_id) ?? battlePlayer.nft),
    id: profile.legs_id,
    title: profile.legs_title,
    number: profile.legs_number,
    url: profile.legs_media_url,
    rarity: profile.legs_rarity,
    level: profile.legs_level,
    step_boost: profile.legs_step_boost,
  },
});

/** Finds a rival in an arena, and leads both to their battle. With another wager the search begins anew, where it stands. */
export const RivalSearch = (props: ScreenProps<'RivalSearch'>) => (
  <Search key={props.route.params.arena.stake} {...props} />
);

function Search({ route, navigation }: ScreenProps<'RivalSearch'>) {
  const { battlePlayer, arena, arenaTicket } = route.params;
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { navigate, replace, goBack } = useAppNavigation();
  useDisableBackNavigation();
  const errorPopup = useRef<ErrorPopupHandle>(null);
  const legsId = battlePlayer.nft.id;
  const isFree = arena.stake === 0;
  const goHome = () => navigate('Nft');
  const addEnergy = useAddEnergy(legsId, 'rival_search');

  const search = useRivalSearch({
    battlePlayer,
    arena,
    initialArenaTicket: arenaTicket,
    showNoEnergyError: () =>
      errorPopup.current?.show({
        title: messages.noEnergyPopupTitle,
        subtitle: messages.noEnergyPopupSubtitle,
        buttonComponent: AdRefillButton,
        onButtonPress() {
          addEnergy();
          search.replaceSearchingOpponentState();
        },
      }),
    showNoBCError: () =>
      errorPopup.current?.show({
        title: messages.noBCPopupTitle,
        subtitle: messages.noBCPopupSubtitle,
        buttonText: messages.noBCPopupButtonText,
        onButtonPress: goHome,
      }),
    showUnknownOutcome: (error) =>
      errorPopup.current?.show({ error, onButtonPress: search.searchingOpponentTryAgain }),
    onLost() {
      const current = getArenas(getState()).find(({ id }) => id === arena.id);
      if (isGameReady || !current || current.stake === arena.stake) return goHome();
      search.replaceSearchingOpponentState();
      errorPopup.current?.show({
        title: messages.newStakePopupTitle,
        subtitle: { ...messages.newStakePopupSubtitle, values: { stake: current.stake ?? 0 } },
        buttonText: messages.newStakePopupButtonText,
        onButtonPress: () => navigation.setParams({ arena: current, arenaTicket: undefined }),
      });
    },
  });
  const { contentState, isGameReady, battleId, battleExpiresAt } = search;

  useEffect(() => {
    if (isGameReady) triggerHaptic('notificationSuccess');
  }, [isGameReady]);

  const startBattle = () =>
    replace('NftGameplay', {
      battleId,
      battlePlayer: withRacingLegs(battlePlayer, search.userProfile, getAllLegs(getState())),
      expiresAt: battleExpiresAt,
      submissionToken: search.scoreSubmissionToken,
      arena,
    });
  const isReady = contentState === RivalSearchContentState.BATTLE_CREATED;
  useTimeout(startBattle, isReady ? GETTING_READY : undefined);

  const leave = () => {
    void dispatch(getLegs({ id: legsId }));
    void dispatch(getPlayer());
    goBack();
  };
  const leaveCancelled = useEffectEvent(leave);
  const isCancelled = contentState === RivalSearchContentState.CANCELLED;
  useEffect(() => {
    if (isCancelled) leaveCancelled();
  }, [isCancelled]);
  const leaveWithoutRival = () => {
    const { step_boost: power } = battlePlayer.nft;
    analytics.trackEvent(nftEvent.NFT_BATTLE_ARENA_RIVALNOTFOUND_CLOSE, { name: arena.label, power });
    leave();
  };
  const leaveFailure = () => {
    if (!isGameReady) return search.replaceSearchingOpponentState();
    search.searchingOpponentFailurePopupRef.current?.close();
    goHome();
  };

  return (
    <View style={styles.screen}>
      <NftBattleV2Background isCalm />
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={isGameReady ? undefined : LeftButtonType.CLOSE}
        onLeftButtonPress={search.close}
      />
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <RivalsLegs
            userProfile={search.userProfile}
            opponentProfile={search.opponentProfile}
            contentState={contentState}
            opponentNftLoadEnd={search.opponentNftLoadEnd}
          />
          <PrizeInfoBackground style={styles.prize}>
            {isFree ? (
              <View style={styles.free}>
                <FastImage source={freeArena} style={styles.freePicture} />
                <TextStyles.Footnote style={styles.freeText}>
                  <FormattedMessage {...messages.freeDisclaimer} />
                </TextStyles.Footnote>
              </View>
            ) : (
              <>
                <BattlePrize stakes={search.stakes} />
                <View style={styles.divider} />
                <TextStyles.Footnote style={styles.disclaimer}>
                  <FormattedMessage {...messages.disclaimer} />
                </TextStyles.Footnote>
              </>
            )}
          </PrizeInfoBackground>
        </ScrollView>
        <View style={styles.button}>
          <RivalSearchButton
            contentState={contentState}
            amount={arena.stake ?? 0}
            searchExpiresAt={search.ticketExpiresAt}
            onConfirm={search.search}
          />
        </View>
      </SafeAreaView>
      {!isFree && <FlyingCoins stakes={search.stakes} />}

      <ErrorPopup ref={errorPopup} onClose={goHome} />
      <PopupPresenter
        ref={search.searchingOpponentFailurePopupRef}
        component={NftBattleFailurePopup}
        forwardProps={{ tryAgain: search.searchingOpponentTryAgain, customClose: leaveFailure }}
      />
      <PopupPresenter
        ref={search.searchingOpponentCancelledPopupRef}
        component={ConfirmationPopup}
        forwardProps={{
          title: <FormattedMessage {...messages.searchingOpponentCancelledPopupTitle} />,
          subtitle: <FormattedMessage {...messages.searchingOpponentCancelledPopupSubtitle} />,
          buttonText: <FormattedMessage {...messages.searchingOpponentCancelledPopupButtonText} />,
          secondaryButtonText: (
            <FormattedMessage {...messages.searchingOpponentCancelledPopupSecondaryButtonText} />
          ),
          onButtonPress: search.searchingOpponentCancelledNotConfirmed,
          onSecondaryButtonPress: search.searchingOpponentCancelledConfirmed,
        }}
      />
      <PopupPresenter
        ref={search.noRivalFoundPopupRef}
        component={ConfirmationPopup}
        forwardProps={{
          title: <FormattedMessage {...messages.noRivalFoundPopupTitle} />,
          subtitle: <FormattedMessage {...messages.noRivalFoundPopupSubtitle} />,
          buttonText: <FormattedMessage {...messages.noRivalFoundPopupButtonText} />,
        }}
        onClose={leaveWithoutRival}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: rem(12), paddingTop: rem(24) },
  prize: { marginHorizontal: rem(16) },
  free: { flexDirection: 'row', alignItems: 'center', gap: rem(12), padding: rem(16) },
  freePicture: { width: rem(60), height: rem(60), borderRadius: rem(8), overflow: 'hidden' },
  freeText: { flex: 1, color: Colors.white60 },
  divider: { height: 1, backgroundColor: Colors.white10 },
  disclaimer: { padding: rem(16), color: Colors.white60 },
  button: { paddingTop: rem(20), paddingHorizontal: rem(16), paddingBottom: rem(10) },
});
