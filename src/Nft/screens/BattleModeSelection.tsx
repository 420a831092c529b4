/*
 * Draws the hub from which a battle starts: the sorted arenas, each locked or open, and below them
 * the friends' battles if that feature is on. Pressing a mode goes through useBattleStart, which
 * calls back with what is lacking if the battle can't start, and the ErrorPopup then offers to add
 * energy or coins. One tooltip value is shared by the presenters on the screen, and each of them
 * lists the types it stands for. Every focus resets the game's state and, with the feature on,
 * reads the friends' battles anew.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import friendsPicture from 'assets/images/hero/arenas/friends.webp';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonColor, Colors, rem } from 'src/shared/design';
import { analytics } from 'src/shared/analytics/analytics';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { heroScreen } from 'src/shared/testIds';
import { Background } from 'src/shared/ui/Background/Background';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { AdRefillButton } from '../components/AdRefillButton';
import { BattleWallet } from '../components/Battle/RozivNftBattleList/V2/BattleWallet';
import { arenaLooks } from '../components/BattleMode/artwork';
import { BattleLogButton } from '../components/BattleMode/BattleLogButton';
import { EnergyBalance } from '../components/BattleMode/EnergyBalance';
import { ModeLocked } from '../components/BattleMode/ModeLocked';
import { ModeTitle } from '../components/BattleMode/ModeTitle';
import { ModeUnlocked } from '../components/BattleMode/ModeUnlocked';
import {
  TooltipBattleLog,
  TooltipClaimBc,
  TooltipModeArena,
  TooltipModeArenaUnlocked,
  TooltipModeFriends,
} from '../components/BattleMode/ToolTips';
import type { PopupButton } from '../components/ConfirmationPopup';
import { ErrorPopup, type ErrorPopupHandle } from '../components/ErrorPopup';
import { BattleCoinLogoIcon } from '../components/shared/BattleCoinLogoIcon';
import { TooltipPresenter, tooltipSpec } from '../components/tooltips/TooltipPresenter';
import { nftEvent } from '../events';
import { archivePaidOut, readBattles } from '../friends/settleExpired';
import { useArenasReading } from '../hooks/useArenasReading';
import { useBattleCoinsGift } from '../hooks/useBattleCoinsGift';
import { useBattleModeTooltips } from '../hooks/useBattleModeTooltips';
import { useBattleStart } from '../hooks/useBattleStart';
import { useFriendsBattlesFeature } from '../hooks/useFriendsBattlesFeature';
import { useAddEnergy, useLegsEnergy } from '../hooks/useLegs';
import { useOpenSearch } from '../hooks/useOpenSearch';
import { useBattleCoinsBalance } from '../hooks/usePlayer';
import { useSortedArenas } from '../hooks/useSortedArenas';
import { getChallengeInvitations } from '../store/heroRequests';
import { getHasBattlesUpdates, getOnboardingStage } from '../store/nftGameSelectors';
import { nftGameActions, TooltipType } from '../store/nftGameSlice';
import type { Arena } from '../store/records';

const messages = {
  arenaTitle: { id: 'Nft.screens.BattleModeSelection.arenaTitle', defaultMessage: 'Arenas' },
  arenaSubtitle: {
    id: 'Nft.screens.BattleModeSelection.arenaSubtitle',
    defaultMessage: 'Compete against players with similar Power',
  },
  ctaTitleArenas: { id: 'Nft.screens.BattleModeSelection.ctaTitleArenas', defaultMessage: 'Start Battle' },
  versusTitle: { id: 'Nft.screens.BattleModeSelection.versusTitle', defaultMessage: 'Versus' },
  versusSubtitle: {
    id: 'Nft.screens.BattleModeSelection.versusSubtitle',
    defaultMessage: 'Play against your friends',
  },
  titleFriends: { id: 'Nft.screens.BattleModeSelection.titleFriends', defaultMessage: 'Friends Battle' },
  ctaTitleFriends: {
    id: 'Nft.screens.BattleModeSelection.ctaTitleFriends',
    defaultMessage: 'Start Battle',
  },
  notEnoughEnergyPopupTitle: {
    id: 'Nft.screens.BattleModeSelection.notEnoughEnergyPopupTitle',
    defaultMessage: 'Not enough Energy',
  },
  notEnoughEnergyPopupSubtitle: {
    id: 'Nft.screens.BattleModeSelection.notEnoughEnergyPopupSubtitle',
    defaultMessage: 'To play Arenas, recharge your energy',
  },
  notEnoughEnergyPopupButton: {
    id: 'Nft.screens.BattleModeSelection.notEnoughEnergyPopupButton',
    defaultMessage: 'Add Energy',
  },
  notEnoughBattleCoinsPopupTitle: {
    id: 'Nft.screens.BattleModeSelection.notEnoughBattleCoinsPopupTitle',
    defaultMessage: 'Not enough Battle Coins',
  },
  notEnoughBattleCoinsPopupSubtitle: {
    id: 'Nft.screens.BattleModeSelection.notEnoughBattleCoinsPopupSubtitle',
    defaultMessage: 'To play this battle, please top up',
  },
  notEnoughBattleCoinsPopupButton: {
    id: 'Nft.screens.BattleModeSelection.notEnoughBattleCoinsPopupButton',
    defaultMessage: 'Top Up',
  },
};

/** A gift is counted in battle coins, and told in the Roziv that they can be exchanged for. */
const COINS_PER_ROZIV = 1000;

/**
 * The popup's props are spread last, so a color or icon among them would win over the ones set
 * here.
 */
const TopUpButton: PopupButton = (props) => (
  <Button
    color={ButtonColor.WHITE}
    icon={<BattleCoinLogoIcon aria-label="" width={rem(20)} height={rem(20)} tint={Colors.darkPurple} />}
    {...props}
  />
);

/** Where the player chooses how to battle with the legs from the game's home. */
export function BattleModeSelection({ route }: ScreenProps<'BattleModeSelection'>) {
  const { userPlayer: player, userNft: nft } = route.params;
  const store = useAppStore();
  const { dispatch } = store;
  const { navigate, replace, goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  useDisableBackNavigation();
  useOpenSearch({ player, nft });

  const stage = useAppSelector(getOnboardingStage);
  const hasFriendsBattles = useFriendsBattlesFeature();
  const hasBattlesUpdates = useAppSelector(getHasBattlesUpdates);
  const battleCoins = useBattleCoinsBalance();
  const { currentEnergy, maxEnergy } = useLegsEnergy(nft.id);
  const { arenas, progressArenaIndex } = useSortedArenas();
  const arenasReading = useArenasReading();

  const popup = useRef<ErrorPopupHandle>(null);
  const list = useRef<ScrollView>(null);
  const gift = useBattleCoinsGift(popup);
  const tooltips = useBattleModeTooltips(stage, arenas, gift);
  // tooltipArenaIndex points into the same sorted arenas that drawArena walks, so an arena's
  // tooltip reaches one card and the other cards get NONE.
  const { tooltip, tooltipArenaIndex } = tooltips;
  // Shared by closing a tooltip, pressing a mode and claiming the gift. The result is discarded,
  // so callers go on without waiting for it.
  const handleTooltipClose = () => void tooltips.closeTooltip();

  // Sends the ids of the granted arenas in sorted order: granted arenas 1 and 2 give "1,2". Arenas
  // that arrive after the mount don't send it again.
  useMount(() => {
    const open = arenas.filter(({ access }) => access.granted).map(({ id }) => id);
    analytics.trackEvent(nftEvent.NFT_BATTLE_MODE_ARENAS, { unlocked_arenas: open.join(',') });
  });
  // useFocusEffect runs its callback again whenever the function changes while the screen has
  // focus, so it has to be memoized. Without useCallback each render would reset the game. It also
  // means that the friends' battles are read as soon as the feature turns on.
  useFocusEffect(
    useCallback(() => {
      dispatch(nftGameActions.resetGame());
      if (!hasFriendsBattles) return;
      archivePaidOut(store);
      // Neither read is awaited, so drawing doesn't depend on the answers. Making the whole
      // callback async wouldn't do, since useFocusEffect takes the returned value as a cleanup
      // function.
      void dispatch(getChallengeInvitations());
      void readBattles(store);
    }, [dispatch, hasFriendsBattles, store]),
  );

  const handleAddEnergyButtonPress = useAddEnergy(nft.id, 'battle_modes');
  // Replacing drops this screen, so going back from the exchange doesn't return here. The wallet
  // in the navigation bar uses navigate instead and keeps this screen beneath.
  const navigateToBattleWallet = () => replace('CurrencyExchange');
  // The callback runs when a battle can't start. 'energy' picks the refill popup, and any other
  // lack is taken as missing coins, so a new kind of lack needs a branch of its own here. The ref
  // is read when the popup is shown, because it's still null during the first render.
  const { startArenaBattle, startFriendsBattle } = useBattleStart({ player, nft }, (lack) =>
    popup.current?.show(
      lack === 'energy'
        ? {
            title: messages.notEnoughEnergyPopupTitle,
            subtitle: messages.notEnoughEnergyPopupSubtitle,
            buttonText: messages.notEnoughEnergyPopupButton,
            buttonComponent: AdRefillButton,
            onButtonPress: handleAddEnergyButtonPress,
          }
        : {
            title: messages.notEnoughBattleCoinsPopupTitle,
            subtitle: messages.notEnoughBattleCoinsPopupSubtitle,
            buttonText: messages.notEnoughBattleCoinsPopupButton,
            buttonComponent: TopUpButton,
            onButtonPress: navigateToBattleWallet,
          },
    ),
  );

  // The tooltip is closed first, before the press can lead to another screen. Whether a battle
  // really starts is up to startArenaBattle, so the event counts presses and not battles.
  const handleArenaPress = (arena: Arena) => {
    handleTooltipClose();
    analytics.trackEvent(nftEvent.NFT_BATTLE_MODE_ARENA_CLICKED, { name: arena.label });
    startArenaBattle(arena);
  };
  const handleFriendsPress = () => {
    handleTooltipClose();
    analytics.trackEvent(nftEvent.NFT_BATTLE_MODE_FRIENDS_CLICKED);
    startFriendsBattle();
  };
  const openBattleLog = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLELOG_CLICKED);
    tooltips.setTooltip(TooltipType.NONE);
    navigate('BattleChallenges');
  };
  const explainArenas = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_MODE_ARENA_INFOBUTTON);
    navigate('OnboardingArena');
  };
  const leave = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_MODE_CLOSE_CLICKED);
    goBack();
  };

  // index is the place in the sorted list, and the artwork, the progress mark and the tooltip all
  // go by it. Mapping a filtered or reordered list would give the arenas the wrong pictures.
  const drawArena = (arena: Arena, index: number) => {
    const { id, label, stake, access } = arena;
    const look = arenaLooks[index];
    // An arena without an entry in arenaLooks isn't drawn: with five looks at 0 to 4, a sixth
    // arena at index 5 finds undefined and yields null. It still counts in the analytics and as
    // the next arena of its neighbour.
    if (!look) return null;
    // A locked card names the arena that access.arena_id points to, looked up among all arenas.
    // The name is undefined if that arena isn't in the list. No press handler is passed, so a
    // locked card can't reach handleArenaPress.
    if (!access.granted) {
      return (
        <ModeLocked
          key={id}
          title={label}
          imageSource={look.locked}
          arena={arena}
          arenaNameToPlay={arenas.find((other) => other.id === access.arena_id)?.label}
          isArenaProgressing={index === progressArenaIndex}
          testID={`locked-${label}`}
        />
      );
    }
    // The next arena for the tooltip is the neighbour at index + 1. It's undefined for the last
    // arena, so TooltipModeArena has to cope with its absence.
    const names = { arenaName: label };
    return (
      <TooltipPresenter
        key={id}
        tooltip={index === tooltipArenaIndex ? tooltip : TooltipType.NONE}
        tooltipSpecs={[
          tooltipSpec(TooltipType.MODE_ARENA, TooltipModeArena, { ...names, nextArena: arenas[index + 1] }),
          tooltipSpec(TooltipType.MODE_ARENA_UNLOCKED, TooltipModeArenaUnlocked, names),
        ]}
        targetProps={{
          isGlowing: tooltip === TooltipType.MODE_ARENA,
          showConfetti: tooltip === TooltipType.MODE_ARENA_UNLOCKED,
        }}
        scrollRef={list}
        onClose={handleTooltipClose}
      >
        <ModeUnlocked
          title={label}
          ctaTitle={<FormattedMessage {...messages.ctaTitleArenas} />}
          imageSource={look.open}
          stake={stake}
          colors={look.colors}
          onPress={() => handleArenaPress(arena)}
          testID={`unlocked-${label}`}
        />
      </TooltipPresenter>
    );
  };

  // The gift's tooltip turns coins into Roziv: 2500 coins are shown as 2.5, and a gift without an
  // amount as 0. Its presenter gets no scrollRef because it sits in the navigation bar, outside
  // the list. Below, UnreadPage stands in for the arenas until their reading is known, while the
  // friends' part is drawn regardless. The gradient comes after the list so that it's painted over
  // it.
  return (
    <View style={styles.screen}>
      <Background />
      <NavigationBar
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={leave}
        rightComponent={
          <View style={styles.balances}>
            <EnergyBalance current={currentEnergy} max={maxEnergy} />
            <TooltipPresenter
              tooltip={tooltip}
              tooltipSpecs={[
                tooltipSpec(TooltipType.CLAIM_BC, TooltipClaimBc, {
                  amount: (gift.amount ?? 0) / COINS_PER_ROZIV,
                  isClaiming: gift.isClaiming,
                  onClaim: handleTooltipClose,
                }),
              ]}
              onClose={handleTooltipClose}
            >
              <BattleWallet
                battleCoins={battleCoins}
                onAddCoinsTap={() => navigate('CurrencyExchange')}
                style={styles.wallet}
              />
            </TooltipPresenter>
          </View>
        }
      />
      <ScrollView
        ref={list}
        contentContainerStyle={[styles.list, { paddingBottom: rem(FADE) + bottom }]}
        testID={heroScreen.battleModeScrollView}
      >
        <ModeTitle
          title={messages.arenaTitle}
          subtitle={messages.arenaSubtitle}
          onInfoPress={explainArenas}
          infoTestID={`${heroScreen.infoButton}-arena`}
        />
        {arenasReading.isKnown ? arenas.map(drawArena) : <UnreadPage reading={arenasReading} />}
        {hasFriendsBattles && (
          <>
            <ModeTitle
              title={messages.versusTitle}
              subtitle={messages.versusSubtitle}
              onInfoPress={() => navigate('FriendsBattleOnboarding')}
              infoTestID={`${heroScreen.infoButton}-versus`}
            >
              <TooltipPresenter
                tooltip={tooltip}
                tooltipSpecs={[tooltipSpec(TooltipType.BATTLE_LOG, TooltipBattleLog)]}
                scrollRef={list}
                onClose={handleTooltipClose}
              >
                <BattleLogButton hasUpdates={hasBattlesUpdates} onBattleLogTap={openBattleLog} />
              </TooltipPresenter>
            </ModeTitle>
            <TooltipPresenter
              tooltip={tooltip}
              tooltipSpecs={[tooltipSpec(TooltipType.MODE_FRIENDS, TooltipModeFriends)]}
              scrollRef={list}
              onClose={handleTooltipClose}
            >
              <ModeUnlocked
                title={<FormattedMessage {...messages.titleFriends} />}
                ctaTitle={<FormattedMessage {...messages.ctaTitleFriends} />}
                imageSource={friendsPicture}
                colors={['#9AC4E3', '#CD27F4']}
                onPress={handleFriendsPress}
                testID={`unlocked-${heroScreen.friendsBattle}`}
              />
            </TooltipPresenter>
          </>
        )}
      </ScrollView>
      <LinearGradient colors={['rgba(10, 5, 28, 0)', Colors.darkPurple]} style={styles.fade} />
      <ErrorPopup ref={popup} />
    </View>
  );
}

/**
 * Height of the fade at the bottom. The list's padding adds the same value to the safe area, so
 * the last card can be scrolled clear of it. The component above may use this constant although
 * it's declared later, because it reads it only when it renders.
 */
const FADE = 55;

/**
 * pointerEvents 'none' lets touches through the fade to the cards beneath. Without it the lowest
 * strip of the list couldn't be pressed.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  balances: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  wallet: { minWidth: rem(148) },
  list: { gap: rem(12), paddingHorizontal: rem(16), paddingTop: rem(12) },
  fade: { position: 'absolute', bottom: 0, left: 0, right: 0, height: rem(FADE), pointerEvents: 'none' },
});
