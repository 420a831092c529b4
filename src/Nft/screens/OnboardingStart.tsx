import { useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation, loadAhead } from 'platform/animation';
import { LinearGradient } from 'platform/gradient';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonColor, CloseButton, Colors, rem, TextStyles } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppStore } from 'src/shared/store/hooks';
import { general } from 'src/shared/testIds';
import { ErrorPopup, type ErrorPopupHandle } from '../components/ErrorPopup';
import { GameLogo } from '../components/shared/GameLogo';
import { nftEvent } from '../events';
import { useLeaveGame } from '../hooks/useLeaveGame';
import { createPlayer, getPlayer } from '../store/heroRequests';
import { getOnboardingStage } from '../store/nftGameSelectors';
import { nftGameActions, OnboardingStage } from '../store/nftGameSlice';

const messages = {
  title: {
    id: 'Nft.screens.OnboardingStart.title',
    defaultMessage: 'Battle any online user and earn $ROZIV',
  },
  subtitle: {
    id: 'Nft.screens.OnboardingStart.subtitle',
    defaultMessage: 'Gain $ROZIV by battling users around the world in our quick-tap reaction game',
  },
  button: { id: 'Nft.screens.OnboardingStart.button', defaultMessage: 'Play to win $ROZIV' },
};

/** Shows what the game is, and makes the user a player of it. */
export function OnboardingStart() {
  const { dispatch, getState } = useAppStore();
  const { replace, goBack } = useAppNavigation();
  const leave = useLeaveGame();
  const popup = useRef<ErrorPopupHandle>(null);
  const [isRunning, setRunning] = useState(false);
  useDisableBackNavigation();
  useMount(() => loadAhead(lazyAnimations.commonBox, imageFolders.commonBox));

  const start = async () => {
    if (isRunning) return;
    setRunning(true);
    analytics.trackEvent(nftEvent.NFT_BATTLE_ONBOARDING_HEROEXPLANATION_UNBOX);
    dispatch(nftGameActions.setOnboardingShown());
    try {
      // Perhaps only the answer was lost, and the player is there.
      await dispatch(createPlayer())
        .unwrap()
        .catch(() => dispatch(getPlayer()).unwrap());
      // Whoever has had the box on another phone is led on by the game's home.
      if (getOnboardingStage(getState()) > OnboardingStage.OPEN_BOX) goBack();
      else replace('OnboardingOpenBox');
    } catch {
      setRunning(false);
      popup.current?.show({ onButtonPress: () => void start() });
    }
  };

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.card}>
        <GameLogo style={styles.logo} />
        <TextStyles.TitleL role="heading" style={styles.title}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleL>
        <TextStyles.BodyM style={styles.subtitle}>
          <FormattedMessage {...messages.subtitle} />
        </TextStyles.BodyM>
        <View style={styles.gameplay}>
          <Animation
            source={lazyAnimations.heroGameplay}
            images={imageFolders.heroGameplay}
            autoPlay
            loop
            fit="cover"
            style={StyleSheet.absoluteFill}
          />
          <LinearGradient colors={['rgb(109, 25, 71)', 'rgba(109, 25, 71, 0)']} style={styles.upperFade} />
          <LinearGradient
            colors={['rgba(48, 22, 69, 0)', 'rgba(45, 22, 68, 0.67)', '#260F3E']}
            style={styles.lowerFade}
          />
        </View>
        <Button
          color={ButtonColor.WHITE}
          loading={isRunning}
          onPress={() => void start()}
          style={styles.button}
        >
          <FormattedMessage {...messages.button} />
        </Button>
        <View style={styles.close}>
          <CloseButton padding={8} onPress={leave} testID={general.closeButton} />
        </View>
      </View>
      <ErrorPopup ref={popup} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingHorizontal: rem(16),
    paddingVertical: rem(8),
    backgroundColor: Colors.darkPurple,
  },
  card: { flex: 1, borderRadius: rem(16), backgroundColor: 'rgb(109, 25, 71)', overflow: 'hidden' },
  logo: { width: rem(70), height: rem(42), margin: rem(16) },
  title: { marginHorizontal: rem(16) },
  subtitle: { marginTop: rem(8), marginHorizontal: rem(16), color: Colors.white80 },
  gameplay: { flex: 1, marginTop: rem(8), overflow: 'hidden' },
  upperFade: { position: 'absolute', top: 0, width: '100%', height: '15%' },
  lowerFade: { position: 'absolute', bottom: 0, width: '100%', height: '35%' },
  button: { position: 'absolute', bottom: rem(16), start: rem(16), end: rem(16) },
  close: { position: 'absolute', top: rem(16), end: rem(16) },
});
