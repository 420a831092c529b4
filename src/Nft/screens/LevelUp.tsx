/*
 * Asks for one press, buys the next level with it and then unveils the upgraded pair. The purchase
 * hook drives the screen: its state sets the button's spinner and whether leaving is allowed, and
 * the bought pair swaps the invitation for the result and moves the scene to its second animation.
 * A failed purchase opens a popup whose button tries again. Closing the result replaces this
 * screen with LegsInfo, given the new pair.
 */
import { useEffect, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import collectionLogo from 'assets/images/hero/collection_logo.webp';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { loadAhead } from 'platform/animation';
import { Button, CloseButton, Colors, rem, TextStyles } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { general } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { ChangingScene } from '../components/ChangingScene';
import { ErrorPopup, type ErrorPopupHandle } from '../components/ErrorPopup';
import { LevelUpReveal } from '../components/LevelUp/LevelUpReveal';
import { useLevelPurchase } from '../hooks/useLevelPurchase';

const messages = {
  header: { id: 'Nft.screens.LevelUp.header', defaultMessage: 'Your legs are ready to level up' },
  action: { id: 'Nft.screens.LevelUp.action', defaultMessage: 'Reveal' },
};

/**
 * In milliseconds: the result begins to appear 1.8 s after the purchase and is fully visible at
 * 2.4 s, which leaves the scene in view first.
 */
const UNVEILING = { delay: 1800, duration: 600 };

/** Buys a level, and shows what it has made of the pair. */
export function LevelUp({ route }: ScreenProps<'LevelUp'>) {
  const { legs } = route.params;
  const { navigate, replace } = useAppNavigation();
  const { buy, bought, state } = useLevelPurchase(legs);
  const popup = useRef<ErrorPopupHandle>(null);
  const hasFailed = state === 'failed';
  // Back is blocked unless the last attempt has failed, so a running purchase cannot be walked
  // away from. The close button follows the same flag.
  useDisableBackNavigation(!hasFailed);
  // Starts on mount, so the second animation has the time before the purchase completes to load.
  useEffect(() => loadAhead(lazyAnimations.levelUpRevealOnce, imageFolders.levelUpReveal), []);

  // Passes itself to the popup as the retry, so repeated failures go round the same path.
  const reveal = () => void buy((error) => popup.current?.show({ error, onButtonPress: reveal }));

  const opacity = useSharedValue(0);
  const isBought = bought !== undefined;
  // Depends on whether there is a pair, not on the pair itself, so a new object for it would not
  // restart the fade.
  useEffect(() => {
    const { delay, duration } = UNVEILING;
    if (isBought) opacity.set(withDelay(delay, withTiming(1, { duration })));
  }, [isBought, opacity]);
  const unveiled = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // The result is mounted as soon as the pair is bought, though still transparent, and the
  // invitation with its button goes at the same moment, so a second press is impossible during the
  // delay.
  return (
    <View style={styles.screen}>
      <ChangingScene
        source={lazyAnimations.levelUpReveal}
        next={lazyAnimations.levelUpRevealOnce}
        isNextDue={isBought}
        images={imageFolders.levelUpReveal}
      />
      {bought ? (
        <Animated.View style={[StyleSheet.absoluteFill, unveiled]}>
          <LevelUpReveal oldLegs={legs} legs={bought} onClose={() => replace('LegsInfo', { legs: bought })} />
        </Animated.View>
      ) : (
        <SafeAreaView style={styles.invitation}>
          {hasFailed && (
            <View style={styles.close}>
              <CloseButton onPress={() => navigate('Nft')} testID={general.closeButton} />
            </View>
          )}
          <View style={styles.header}>
            <FastImage source={collectionLogo} resizeMode="contain" style={styles.logo} />
            <TextStyles.BodyM style={styles.text}>
              <FormattedMessage {...messages.header} />
            </TextStyles.BodyM>
          </View>
          <Button loading={state === 'running'} onPress={reveal} style={styles.button}>
            <FormattedMessage {...messages.action} />
          </Button>
        </SafeAreaView>
      )}
      <ErrorPopup ref={popup} />
    </View>
  );
}

/**
 * The close button is positioned absolutely to stay out of the space-between layout, which would
 * otherwise push the header to the middle; its zIndex lifts it above the header drawn after it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.darkPurple, overflow: 'hidden' },
  invitation: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  close: { position: 'absolute', top: rem(8), end: rem(8), zIndex: 1 },
  header: { alignItems: 'center', marginTop: rem(55), marginHorizontal: rem(55) },
  logo: { width: rem(80), height: rem(62) },
  text: { color: Colors.white80, textAlign: 'center' },
  button: { minWidth: rem(162), marginBottom: rem(125) },
});
