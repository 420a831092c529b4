import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import roadTap from 'assets/images/hero/run/road_tap.webp';
import tapToStart from 'assets/images/hero/run/tap_to_start.webp';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { OS } from 'platform/os';
import { rem } from 'src/shared/design';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useLottieAnimationRef } from 'src/shared/hooks/useLottieAnimationRef';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useIsInFront } from '../../../hooks/useIsInFront';
import type { Road } from '../../../model/hits';
import { BackButton } from './BackButton';

const messages = {
  start: { id: 'Nft.components.Gameplay.Start.Start.start', defaultMessage: 'Tap to start' },
};

/** On an iPhone a run begins with both thumbs in place. */
const MIN_TAP_POINTERS = OS === 'ios' ? 2 : 1;
const FADE_MS = 600;
const HAND_RATIO = 1750 / 1016;
const DARK = 'rgba(10, 5, 28, 0.74)';
const CLEAR = 'rgba(10, 5, 28, 0)';

interface Props {
  canQuit: boolean;
  road: Road;
  /** The road's upper edge on the screen. */
  roadTop: number;
  onStart: () => void;
  onBackPress: () => void;
}

/** Waits for a tap on the target zone. */
export function Start({ canQuit, road, roadTop, onStart, onBackPress }: Props) {
  const { formatMessage } = useIntl();
  const { width, height } = useFrameSize();
  const { setRef, play } = useLottieAnimationRef();
  useAppState({ didBecomeActive: () => play() });
  const { tap, opacity } = useStart(onStart);

  const zone = { top: roadTop + road.targetTop, height: road.stepSize };
  const zoneEnd = zone.top + zone.height;
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const hint = useAnimatedStyle(() => ({ opacity: Math.max(0, opacity.get() * 2 - 1) }));
  // The shades open from the target zone outwards.
  const closing = useAnimatedStyle(() => ({ transform: [{ scaleY: opacity.get() }] }));
  const touches = Gesture.Manual()
    .runOnJS(true)
    .onTouchesDown(({ numberOfTouches }) => {
      if (numberOfTouches >= MIN_TAP_POINTERS) tap();
    });

  return (
    <View style={StyleSheet.absoluteFill}>
      <Animated.View style={[styles.band, { top: roadTop, height: road.height }, fading]}>
        <FastImage source={roadTap} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[styles.band, styles.upper, { top: 0, height: zone.top }, closing]}>
        <LinearGradient colors={[DARK, CLEAR]} locations={[0.95, 1]} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View
        style={[styles.band, styles.lower, { top: zoneEnd, height: Math.max(0, height - zoneEnd) }, closing]}
      >
        <LinearGradient colors={[CLEAR, DARK]} locations={[0, 0.15]} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[styles.band, styles.label, { top: zoneEnd + rem(28) }, hint]}>
        <FastImage source={tapToStart} resizeMode="contain" style={styles.labelPicture} />
      </Animated.View>
      <Animated.View style={[styles.band, { top: roadTop, height: road.height }, hint]}>
        <Animation
          ref={setRef}
          source={lazyAnimations.tapToStart}
          images={imageFolders.tapToStart}
          loop
          fit="cover"
          style={{
            position: 'absolute',
            bottom: (road.height - width * HAND_RATIO) / 2,
            width,
            height: width * HAND_RATIO,
            transform: [{ scaleY: road.height / (width * HAND_RATIO) }],
          }}
        />
      </Animated.View>
      {canQuit && (
        <SafeAreaView style={styles.back}>
          <BackButton onPress={onBackPress} />
        </SafeAreaView>
      )}
      <GestureDetector gesture={touches}>
        <View
          accessible
          role="button"
          aria-label={formatMessage(messages.start)}
          style={[styles.zone, zone]}
          testID="startZone"
        />
      </GestureDetector>
    </View>
  );
}

/** The first tap fades the overlay out. The run begins after that, and only before the user's eyes. */
function useStart(onStart: () => void) {
  const opacity = useSharedValue(1);
  const [isTapped, setTapped] = useState(false);
  const isInFront = useIsInFront();
  const start = useEffectEvent(onStart);
  useEffect(() => {
    if (!isTapped || !isInFront) return;
    const timer = setTimeout(() => start(), FADE_MS);
    return () => clearTimeout(timer);
  }, [isTapped, isInFront]);
  const tap = () => {
    if (isTapped) return;
    setTapped(true);
    opacity.set(withTiming(0, { duration: FADE_MS }));
  };
  return { tap, opacity };
}

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  upper: { transformOrigin: 'top' },
  lower: { transformOrigin: 'bottom' },
  label: { alignItems: 'center' },
  labelPicture: { width: rem(207), height: rem(35) },
  back: { position: 'absolute', start: 0, top: 0, padding: rem(16) },
  zone: { position: 'absolute', left: 0, right: 0 },
});
