/*
 * Decides what the game's home shows, in two steps. The access status comes first and can end in
 * an update, maintenance or no-access screen; then the state of the home pass picks between
 * nothing, the loader, an error with a retry, and the home itself. The home wires the list of legs
 * to the other screens: its handlers track an event where one is wanted, then navigate, open a
 * link or recharge.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { openUrlInApp } from 'src/shared/links/inAppBrowser';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { ErrorFace } from 'src/shared/ui/StateFace';
import { BackToHub } from '../components/Battle/BackToHub';
import { BattleUpdate } from '../components/Battle/BattleUpdate';
import { NftBattleTopContainer } from '../components/Battle/NftBattleTopContainer';
import { NftMaintenance } from '../components/Battle/NftMaintenance';
import { NoAccess } from '../components/Battle/NoAccess';
import { RozivNftBattleListV2 } from '../components/Battle/RozivNftBattleList/V2/RozivNftBattleListV2';
import { LoadingState } from '../components/LoadingState';
import { NftBattleV2Background } from '../components/NftBattleV2Background';
import { nftEvent } from '../events';
import { useHomePass } from '../hooks/useHomePass';
import { getNftGameAccessStatus, NftGameAccessStatus } from '../store/accessSelectors';
import { getOnboardingStage } from '../store/nftGameSelectors';
import { OnboardingStage } from '../store/nftGameSlice';
import { rechargeForFree } from '../store/rechargeForFree';
import type { Legs, Player } from '../store/records';

const messages = {
  loadingTitle: { id: 'Nft.screens.NftBattle.loadingTitle', defaultMessage: 'Loading your data' },
  loadingSubtitle: {
    id: 'Nft.screens.NftBattle.loadingSubtitle',
    defaultMessage: 'This can take a few seconds...',
  },
};

/** The game's home. */
export function NftBattle() {
  const status = useAppSelector(getNftGameAccessStatus);
  // Called before the early returns, because hooks must run in the same order on each render; it
  // therefore runs without access too.
  const { state, retry } = useHomePass();

  if (status === NftGameAccessStatus.UPDATE_REQUIRED) return <BattleUpdate />;
  if (status === NftGameAccessStatus.UNDER_MAINTENANCE) return <NftMaintenance />;
  // Access has to be granted by name, so a status not handled above, a new one included, ends
  // here.
  if (status !== NftGameAccessStatus.GRANTED) return <NoAccess />;
  if (state === 'welcoming') return null;
  // The way back to the hub is drawn while loading and after a failure as well, so the player is
  // not stuck. The loader stays mounted and is told when to show.
  return (
    <View style={styles.screen}>
      {state === 'ready' && <Home />}
      {state === 'failed' && <ErrorFace onRetry={retry} style={styles.failure} />}
      <LoadingState
        isLoading={state === 'loading'}
        title={<FormattedMessage {...messages.loadingTitle} />}
        subtitle={<FormattedMessage {...messages.loadingSubtitle} />}
      />
      <BackToHub />
    </View>
  );
}

/**
 * Kept apart so that its hooks and the list are mounted only once the pass is ready.
 */
function Home() {
  const store = useAppStore();
  const { navigate } = useAppNavigation();
  const { supportFormLink, nftGame } = useInternalLinks();
  const stage = useAppSelector(getOnboardingStage);

  // A link that is undefined or empty is skipped without a message.
  const openLink = (link: string | undefined) => {
    if (link) void openUrlInApp(link);
  };
  // The tap is tracked even when there is no link to open.
  const showGame = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_MAINSCREEN_INFO_CLICK);
    openLink(nftGame);
  };
  // A player at the demo battles stage is sent to the practice, anyone else to the choice of mode.
  // Both routes get the same params.
  const join = (userNft: Legs, userPlayer: Player) => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_MAINSCREEN_JOINBATTLE_CLICK);
    const isNew = stage === OnboardingStage.DEMO_BATTLES;
    navigate(isNew ? 'OnboardingPractice' : 'BattleModeSelection', { userPlayer, userNft });
  };
  // Hands on just the id, unlike the stats, which pass the whole pair.
  const refill = ({ id }: Legs) => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_ADDENERGY, { location: 'home' });
    navigate('AdLoading', { legsId: id });
  };
  // Stays on this screen and passes the store itself, not a dispatch. The promise settles with the
  // recharge, so a caller can wait for it, and a rejection reaches that caller.
  const recharge = async ({ id }: Legs) => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_FREERECHARGE, { location: 'home' });
    await rechargeForFree(store, id);
  };
  const showStats = (legs: Legs) => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_MAINSCREEN_LEGSINFO_CLICK);
    navigate('LegsInfo', { legs });
  };

  // A press on level up leads to LegsInfo, not to LevelUp, because the price is checked against
  // the balance there; it shares the route with the stats but tracks no event here. The bottom
  // edge is left out of the safe area, so the list runs down to the end of the screen.
  return (
    <View style={styles.screen}>
      <NftBattleV2Background />
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
        <NftBattleTopContainer onFeedbackTap={() => openLink(supportFormLink)} onInfoIconTap={showGame} />
        <RozivNftBattleListV2
          onLeaguesPress={() => navigate('Leagues')}
          onAddCoinsTap={() => navigate('CurrencyExchange')}
          onJoinBattleTap={join}
          onNftTap={(nft) => navigate('RozivNftViewer', { nft })}
          onStatsPress={showStats}
          onAdRefillPress={refill}
          onFreeRechargePress={recharge}
          onLevelUpPress={(legs) => navigate('LegsInfo', { legs })}
        />
      </SafeAreaView>
    </View>
  );
}

/**
 * The nested containers each need flex to pass the full height down; without it in one of them the
 * list would lose its bounds.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  failure: { flex: 1 },
});
