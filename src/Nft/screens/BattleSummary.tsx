/*
 * Waits for a battle's summary, shows it, and settles the battle when the player claims. settle
 * and the failure popup form a loop: a failed try opens the popup, its button tries again, and
 * closing it puts the battle off. Both ends pass through leave, which refreshes the legs and the
 * player and picks the next screen. The isSettling ref keeps two settlements from running at once.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { analytics } from 'src/shared/analytics/analytics';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppStore } from 'src/shared/store/hooks';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { BattleSummaryContent } from '../components/Battle/BattleSummary/BattleSummaryContent';
import { ErrorPopup } from '../components/ErrorPopup';
import { NftBattleV2Background } from '../components/NftBattleV2Background';
import { nftEvent } from '../events';
import { useBattleSummary } from '../hooks/useBattleSummary';
import { useSettlement } from '../hooks/useSettlement';
import { putOffBattle } from '../hooks/useVisit';
import { BattleMode } from '../store/enums';
import { getLegs, getPlayer } from '../store/heroRequests';
import { getOnboardingStage } from '../store/nftGameSelectors';
import { OnboardingStage } from '../store/nftGameSlice';

const messages = {
  loaderTitle: { id: 'Nft.screens.BattleSummary.loaderTitle', defaultMessage: 'Collecting your battle data' },
  loaderTitleForArenaBattle: {
    id: 'Nft.screens.BattleSummary.loaderTitleForArenaBattle',
    defaultMessage: 'Waiting for your rival..',
  },
  loaderSubtitle: {
    id: 'Nft.screens.BattleSummary.loaderSubtitle',
    defaultMessage: 'It can take up to 1 minute',
  },
};

/** Shows how a battle has ended. Its one button settles that, and leaves. */
export function BattleSummary({ route }: ScreenProps<'BattleSummary'>) {
  const { battleId, mode, invitationId, user, onFinish } = route.params;
  const { dispatch, getState } = useAppStore();
  const { goBack, replace } = useAppNavigation();
  const { summary, failurePopupRef } = useBattleSummary(route.params);
  const { isBusy, settle, isPaid } = useSettlement({ battleId, mode, invitationId });
  // A ref and not state, because a second tap can come before the next render and must see the
  // lock at once.
  const isSettling = useRef(false);
  useDisableBackNavigation();
  useFocusEffect(
    useCallback(() => analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLESUMMARY_APPEARS, { mode }), [mode]),
  );

  const leave = () => {
    // The legs come from the route or else from the summary. On giving up before a summary has
    // arrived there may be none, and then only the player is read again.
    const legs = user?.nft ?? summary?.battle.player?.nft;
    if (legs) void dispatch(getLegs({ id: legs.id }));
    void dispatch(getPlayer());
    // The game's home would lead there too, but with a cut.
    const isStillToWin =
      mode === BattleMode.DEMO && getOnboardingStage(getState()) === OnboardingStage.DEMO_BATTLES;
    if (isStillToWin && user) replace('OnboardingPractice', { userPlayer: user.player, userNft: user.nft });
    else goBack();
  };
  const finish = async () => {
    if (!summary || isSettling.current) return;
    isSettling.current = true;
    // The lock is released only on failure, so that the popup's button can run finish again. After
    // a success it stays, and further taps do nothing while the screen goes away.
    if (!(await settle(summary))) {
      isSettling.current = false;
      failurePopupRef.current?.show({ onButtonPress: () => void finish() });
      return;
    }
    // leave goes before onFinish, and both run in the same step. BattleChallenges counts on the
    // report arriving before its delayed reload looks at its flag.
    leave();
    onFinish?.();
  };
  /** What is left unsettled is found again, at the next visit of the game. */
  const giveUp = () => {
    putOffBattle(battleId);
    leave();
    // After giving up, the opener is told of an end only if isPaid() says so. Without that report
    // BattleChallenges refreshes its lists itself.
    if (isPaid()) onFinish?.();
  };
  // Only the summary's button comes through here. The popup's retry calls finish directly, so one
  // claim is tracked once however many tries it takes.
  const claim = () => {
    if (isSettling.current) return;
    analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLESUMMARY_CLAIM_CLICKED, { mode });
    void finish();
  };

  const isArena = mode === BattleMode.ARENA || mode === BattleMode.ARENA_TRAINING;
  return (
    <View style={styles.screen}>
      <NftBattleV2Background isCalm />
      <SafeAreaView style={styles.screen}>
        {summary ? (
          <BattleSummaryContent mode={mode} summary={summary} isBusy={isBusy} onClaimRewardsTap={claim} />
        ) : (
          <View aria-live="polite" style={styles.loader}>
            <Loading />
            <TextStyles.TitleS style={styles.text}>
              <FormattedMessage {...(isArena ? messages.loaderTitleForArenaBattle : messages.loaderTitle)} />
            </TextStyles.TitleS>
            <TextStyles.BodyM style={[styles.text, styles.subtitle]}>
              <FormattedMessage {...messages.loaderSubtitle} />
            </TextStyles.BodyM>
          </View>
        )}
      </SafeAreaView>
      <ErrorPopup ref={failurePopupRef} onClose={giveUp} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: rem(16) },
  text: { textAlign: 'center' },
  subtitle: { marginTop: rem(4), color: Colors.white60 },
});
