import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { touchReach } from 'libs/design-kit/touchReach';
import friendsPicture from 'assets/images/hero/arenas/friends.webp';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonColor, Colors, rem, TextStyles } from 'src/shared/design';
import { analytics } from 'src/shared/analytics/analytics';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { heroScreen } from 'src/shared/testIds';
import { Background } from 'src/shared/ui/Background/Background';
import { InformationIcon } from 'src/shared/ui/InformationIcon';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { AdRefillButton } from '../components/AdRefillButton';
import { BattleWallet } from '../components/Battle/RozivNftBattleList/V2/BattleWallet';
import { arenaLooks } from '../components/BattleMode/artwork';
import { BattleLogButton } from '../components/BattleMode/BattleLogButton';
import { EnergyBalance } from '../components/BattleMode/EnergyBalance';
import { ModeLocked } from '../components/BattleMode/ModeLocked';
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
import { useBattleModeTooltips } from '../hooks/useBattleModeTooltips';
import { useFriendsBattlesFeature } from '../hooks/useFriendsBattlesFeature';
import { useAddEnergy, useLegsEnergy } from '../hooks/useLegs';
import { useOpenSearch } from '../hooks/useOpenSearch';
import { useBattleCoinsBalance } from '../hooks/usePlayer';
import { useSortedArenas } from '../hooks/useSortedArenas';
import { BattleMode } from '../store/enums';
import { heroApi } from '../store/heroApi';
import { getChallengeInvitations, getLegs, getPlayer } from '../store/heroRequests';
import {
  getBattleConfigs,
  getFriendsBattleOnboardingShown,
  getHasBattlesUpdates,
  getOnboardingStage,
} from '../store/nftGameSelectors';
import { nftGameActions, OnboardingStage, TooltipType } from '../store/nftGameSlice';
import type { Arena, BattlePlayer } from '../store/records';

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
  information: { id: 'Nft.screens.BattleModeSelection.information', defaultMessage: 'How it works' },
};

const closeEvents: Partial<Record<TooltipType, string>> = {
  [TooltipType.MODE_ARENA]: nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPARENA_CLOSE,
  [TooltipType.MODE_ARENA_UNLOCKED]: nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPARENAUNLOCKED_CLOSE,
  [TooltipType.MODE_FRIENDS]: nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPFRIENDS_CLOSE,
  [TooltipType.BATTLE_LOG]: nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPBATTLELOG_CLOSE,
  [TooltipType.CLAIM_BC]: nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPCLAIMBC_CLOSE,
};

/** A gift is counted in battle coins, and told in the Roziv that they can be exchanged for. */
const COINS_PER_ROZIV = 1000;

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
  const hasSeenFriendsPager = useAppSelector(getFriendsBattleOnboardingShown);
  const leastFriendsStake = useAppSelector(getBattleConfigs)?.challenge_stake_min ?? 0;
  const hasBattlesUpdates = useAppSelector(getHasBattlesUpdates);
  const battleCoins = useBattleCoinsBalance();
  const { currentEnergy, maxEnergy, hasEnoughEnergy, hasPaidRun } = useLegsEnergy(nft.id);
  const { arenas, progressArenaIndex } = useSortedArenas();
  const arenasReading = useArenasReading();

  const popup = useRef<ErrorPopupHandle>(null);
  const list = useRef<ScrollView>(null);
  const gift = useGift(popup);
  const { tooltip, setTooltip, tooltipArenaIndex, putGiftOff } = useBattleModeTooltips(stage, arenas, {
    hasGift: gift.amount !== undefined,
  });

  useMount(() => {
    const open = arenas.filter(({ access }) => access.granted).map(({ id }) => id);
    analytics.trackEvent(nftEvent.NFT_BATTLE_MODE_ARENAS, { unlocked_arenas: open.join(',') });
  });
  useFocusEffect(
    useCallback(() => {
      dispatch(nftGameActions.resetGame());
      if (!hasFriendsBattles) return;
      archivePaidOut(store);
      void dispatch(getChallengeInvitations());
      void readBattles(store);
    }, [dispatch, hasFriendsBattles, store]),
  );

  const handleTooltipClose = () => {
    const event = closeEvents[tooltip];
    if (event) analytics.trackEvent(event);
    setTooltip(TooltipType.NONE);
  };
  const handleClaimTooltipClose = async () => {
    if (gift.isClaiming) return;
    analytics.trackEvent(nftEvent.NFT_BATTLE_ONBOARDING_TOOLTIPCLAIMBC_CLOSE);
    if (await gift.claim()) setTooltip(TooltipType.NONE);
    else putGiftOff();
  };

  const handleAddEnergyButtonPress = useAddEnergy(nft.id, 'battle_modes');
  const navigateToBattleWallet = () => replace('CurrencyExchange');
  /** Says what is lacking for a battle with that stake. */
  const canPlay = (stake: number | null) => {
    if (!hasEnoughEnergy) {
      // Some may have come back since it was read: the next tap knows.
      void dispatch(getLegs({ id: nft.id }));
      popup.current?.show({
        title: messages.notEnoughEnergyPopupTitle,
        subtitle: messages.notEnoughEnergyPopupSubtitle,
        buttonText: messages.notEnoughEnergyPopupButton,
        buttonComponent: AdRefillButton,
        onButtonPress: handleAddEnergyButtonPress,
      });
      return false;
    }
    if (battleCoins < (stake ?? 0)) {
      popup.current?.show({
        title: messages.notEnoughBattleCoinsPopupTitle,
        subtitle: messages.notEnoughBattleCoinsPopupSubtitle,
        buttonText: messages.notEnoughBattleCoinsPopupButton,
        buttonComponent: TopUpButton,
        onButtonPress: navigateToBattleWallet,
      });
      return false;
    }
    return true;
  };
  const battlePlayerForMode = (mode: BattleMode): BattlePlayer => ({ player, nft, mode });

  const handleArenaPress = (arena: Arena) => {
    if (tooltip !== TooltipType.NONE) handleTooltipClose();
    analytics.trackEvent(nftEvent.NFT_BATTLE_MODE_ARENA_CLICKED, { name: arena.label });
    if (!canPlay(arena.stake)) return;
    const isTraining = stage === OnboardingStage.ARENA_TRAINING;
    const battlePlayer = battlePlayerForMode(isTraining ? BattleMode.ARENA_TRAINING : BattleMode.ARENA);
    navigate('RivalSearch', { battlePlayer, arena });
  };
  const handleFriendsPress = () => {
    if (tooltip !== TooltipType.NONE) handleTooltipClose();
    analytics.trackEvent(nftEvent.NFT_BATTLE_MODE_FRIENDS_CLICKED);
    if (!hasPaidRun && !canPlay(leastFriendsStake)) return;
    const battlePlayer = battlePlayerForMode(BattleMode.FRIENDS_CREATE);
    navigate(hasSeenFriendsPager ? 'NftGameplay' : 'FriendsBattleOnboarding', { battlePlayer });
  };
  const openBattleLog = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLELOG_CLICKED);
    setTooltip(TooltipType.NONE);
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

  const drawArena = (arena: Arena, index: number) => {
    const { id, label, stake, access } = arena;
    const look = arenaLooks[index];
    if (!look) return null;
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
                  onClaim: () => void handleClaimTooltipClose(),
                }),
              ]}
              onClose={() => void handleClaimTooltipClose()}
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
        <Title
          title={messages.arenaTitle}
          subtitle={messages.arenaSubtitle}
          onInfoPress={explainArenas}
          infoTestID={`${heroScreen.infoButton}-arena`}
        />
        {arenasReading.isKnown ? arenas.map(drawArena) : <UnreadPage reading={arenasReading} />}
        {hasFriendsBattles && (
          <>
            <Title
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
            </Title>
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

/** The battle coins with which a new player is welcomed. */
function useGift(popup: React.RefObject<ErrorPopupHandle | null>) {
  const { dispatch, getState } = useAppStore();
  const isDue = useAppSelector(getOnboardingStage) === OnboardingStage.BATTLE_COINS_GIFT;
  const { data: amount } = heroApi.useGetBattleCoinsGiftQuery(undefined, { skip: !isDue });
  const [send, { isLoading: isClaiming }] = heroApi.useClaimBattleCoinsGiftMutation();

  /** Tells whether it is there. */
  async function claim(): Promise<boolean> {
    try {
      await send().unwrap();
      return true;
    } catch {
      // Perhaps only the answer was lost.
      await dispatch(getPlayer());
      if (getOnboardingStage(getState()) !== OnboardingStage.BATTLE_COINS_GIFT) return true;
      popup.current?.show({ onButtonPress: () => void claim() });
      return false;
    }
  }
  return { amount, isClaiming, claim };
}

interface TitleProps {
  title: MessageDescriptor;
  subtitle: MessageDescriptor;
  onInfoPress: () => void;
  infoTestID: string;
  children?: React.ReactNode;
}

function Title({ title, subtitle, onInfoPress, infoTestID, children }: TitleProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.title}>
      <View style={styles.texts}>
        <TextStyles.TitleM role="heading" testID={heroScreen.battleModeTitle}>
          <FormattedMessage {...title} />
        </TextStyles.TitleM>
        <TextStyles.BodyM style={styles.subtitle} testID={heroScreen.battleModeSubtitle}>
          <FormattedMessage {...subtitle} />
        </TextStyles.BodyM>
      </View>
      {children}
      <TouchableOpacity
        role="button"
        aria-label={formatMessage(messages.information)}
        onPress={onInfoPress}
        style={touchReach(rem(10))}
        testID={infoTestID}
      >
        <InformationIcon fillColor={Colors.white60} />
      </TouchableOpacity>
    </View>
  );
}

const FADE = 55;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  balances: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  wallet: { minWidth: rem(148) },
  list: { gap: rem(12), paddingHorizontal: rem(16), paddingTop: rem(12) },
  title: { flexDirection: 'row', alignItems: 'center', gap: rem(12), marginTop: rem(4) },
  texts: { flex: 1 },
  subtitle: { color: Colors.white60 },
  fade: { position: 'absolute', bottom: 0, left: 0, right: 0, height: rem(FADE), pointerEvents: 'none' },
});
