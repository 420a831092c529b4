import { useEffect, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import collectionLogo from 'assets/images/hero/collection_logo.webp';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { loadAhead } from 'platform/animation';
import { useFrameSize } from 'platform/frame';
import { analytics } from 'src/shared/analytics/analytics';
import { CloseButton, Colors, rem, TextStyles } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { general } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { GlowingButton } from 'src/shared/ui/GlowingButton';
import { ChangingScene } from '../components/ChangingScene';
import { ErrorPopup, type ErrorPopupHandle } from '../components/ErrorPopup';
import { NftReveal } from '../components/NftOpenBox/NftReveal';
import { nftEvent } from '../events';
import { useLeaveGame } from '../hooks/useLeaveGame';
import { OpenBoxState, useLegsGift } from '../hooks/useLegsGift';
import { getOnboardingStage } from '../store/nftGameSelectors';
import { OnboardingStage } from '../store/nftGameSlice';

const messages = {
  header: {
    id: 'Nft.screens.OnboardingOpenBox.header',
    defaultMessage: 'Your Legs is your Battling avatar. Which of the Legs will you unbox?',
  },
  openBox: { id: 'Nft.screens.OnboardingOpenBox.openBox', defaultMessage: 'Open box' },
};

/** On a screen that is less high the box would reach behind its button. */
const LOW = 700;

/** A new player's first legs come out of a box. */
export function OnboardingOpenBox() {
  const { replace, goBack } = useAppNavigation();
  const leave = useLeaveGame();
  const stage = useAppSelector(getOnboardingStage);
  const popup = useRef<ErrorPopupHandle>(null);
  const { state, open, gift } = useLegsGift({
    onFailure: () => popup.current?.show({ onButtonPress: () => void open() }),
    // The game's home leads on.
    onNoGift: goBack,
  });
  useDisableBackNavigation();
  useMount(() => loadAhead(lazyAnimations.commonBoxOpening, imageFolders.commonBox));

  const goOn = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_ONBOARDING_UNBOXED_LETSGO);
    if (stage !== OnboardingStage.DEMO_BATTLES || !gift) return goBack();
    replace('OnboardingPractice', { userPlayer: gift.player, userNft: gift.legs });
  };

  return (
    <View style={styles.screen}>
      {state !== OpenBoxState.REVEAL && (
        <ChangingScene
          source={lazyAnimations.commonBox}
          next={lazyAnimations.commonBoxOpening}
          isNextDue={state === OpenBoxState.BOX_OPENING}
          images={imageFolders.commonBox}
        />
      )}
      {state === OpenBoxState.BOX_IDLE && <Invitation onOpen={() => void open()} onClose={leave} />}
      {state === OpenBoxState.REVEAL && gift && (
        <>
          <NftReveal {...gift} onClose={goOn} />
          <Flash />
        </>
      )}
      <ErrorPopup ref={popup} />
    </View>
  );
}

function Invitation({ onOpen, onClose }: { onOpen: () => void; onClose: () => void }) {
  const { width, height } = useFrameSize();
  const { top } = useSafeAreaInsets();
  return (
    <SafeAreaView style={styles.column}>
      <View style={[styles.part, styles.upper]}>
        <FastImage source={collectionLogo} resizeMode="contain" style={styles.logo} />
        <TextStyles.BodyL maxFontSizeMultiplier={1.1} style={styles.header}>
          <FormattedMessage {...messages.header} />
        </TextStyles.BodyL>
      </View>
      <View style={[styles.gap, { height: width }]} />
      <View style={[styles.part, height < LOW && styles.lower]}>
        <GlowingButton glowColor={Colors.pink} onPress={onOpen} style={styles.button}>
          <FormattedMessage {...messages.openBox} />
        </GlowingButton>
      </View>
      <View style={[styles.close, { top: top + rem(8) }]}>
        <CloseButton onPress={onClose} testID={general.closeButton} />
      </View>
    </SafeAreaView>
  );
}

/** The light out of the box, from which the legs emerge. */
function Flash() {
  const blindOpacity = useSharedValue(1);
  useEffect(() => blindOpacity.set(withDelay(800, withTiming(0, { duration: 600 }))), [blindOpacity]);
  const fading = useAnimatedStyle(() => ({ opacity: blindOpacity.get() }));
  return <Animated.View style={[styles.blind, fading]} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.black, overflow: 'hidden' },
  column: { flex: 1 },
  part: { flexGrow: 1, flexShrink: 0, flexBasis: rem(215), alignItems: 'center' },
  upper: { justifyContent: 'flex-end', paddingHorizontal: rem(55) },
  lower: { paddingTop: rem(40) },
  // The free middle, in which the box floats. A short screen takes from it.
  gap: { flexShrink: 1 },
  logo: { width: rem(102), height: rem(80) },
  header: { color: Colors.white80, textAlign: 'center' },
  button: { minWidth: rem(170) },
  close: { position: 'absolute', end: rem(16) },
  blind: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white, pointerEvents: 'none' },
});
