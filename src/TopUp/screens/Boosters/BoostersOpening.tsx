import type { ComponentProps } from 'react';
import { StyleSheet, View, type ImageRequireSource } from 'react-native';
import Animated from 'react-native-reanimated';
import blurPicture from 'assets/images/topUp/blur.webp';
import boosterPicture from 'assets/images/topUp/booster.webp';
import glowPicture from 'assets/images/topUp/booster_bg.webp';
import bottomPicture from 'assets/images/topUp/bottom.webp';
import dust1Picture from 'assets/images/topUp/dust1.webp';
import dust2Picture from 'assets/images/topUp/dust2.webp';
import explosionPicture from 'assets/images/topUp/explosion.webp';
import sparkPicture from 'assets/images/topUp/spark.webp';
import topPicture from 'assets/images/topUp/top.webp';
import { triggerHaptic } from 'platform/haptics';
import { movedOften } from 'platform/motion';
import { Colors, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { fadeIn } from '../../components/Boosters/fadeIn';
import {
  useExplosionAnimation,
  useOpacityAnimation,
  useRotationAnimation,
  useSpinningFadeInZoomInAnimation,
} from '../../hooks/opening/lights';
import { PACK, useBlurAnimation, useFloatingAnimation, useSliceAnimation } from '../../hooks/opening/pack';
import { useFadeAndZoomAnimation } from '../../hooks/opening/useFadeAndZoomAnimation';

const dustAppearing = fadeIn(500);
const packAppearing = fadeIn(600);

/** The paid pack is torn open and shows its booster. */
export function BoostersOpening() {
  const { replace } = useAppNavigation();
  const farDust = useRotationAnimation(80_000);
  const nearDust = useRotationAnimation(70_000);
  const black = useOpacityAnimation();
  const white = useOpacityAnimation();
  const booster = useFadeAndZoomAnimation();
  const floating = useFloatingAnimation();
  const slices = useSliceAnimation();
  const blade = useBlurAnimation({ rotate: '85deg', scale: 1.8 });
  const explosion = useExplosionAnimation();
  const spark = useSpinningFadeInZoomInAnimation();

  useMount(() => {
    const at = (time: number, ...steps: (() => void)[]) =>
      setTimeout(() => steps.forEach((step) => step()), time);
    const timers = [
      at(
        2200,
        () => black.triggerOpacityAnimation(1, 2000),
        () => triggerHaptic('soft'),
        explosion.triggerExplosionAnimation,
        floating.triggerShakeAnimation,
      ),
      at(3620, blade.triggerBlurAnimation),
      at(3790, booster.triggerFadeIn, slices.triggerSliceAnimation),
      at(3840, () => triggerHaptic('impactHeavy'), booster.triggerZoomIn),
      at(6040, spark.triggerSpinningFadeIn),
      at(6440, booster.triggerZoomInOut),
      at(6540, () => white.triggerOpacityAnimation(1, 300)),
      at(6840, () => replace('BoostersStatus')),
    ];
    return () => timers.forEach(clearTimeout);
  });

  return (
    <View style={styles.stage}>
      <Animated.View style={[styles.centred, dustAppearing]}>
        <Layer source={dust2Picture} style={[styles.farDust, farDust.rotationStyle]} />
        <Layer source={dust1Picture} style={[styles.nearDust, nearDust.rotationStyle]} />
      </Animated.View>
      <Animated.View style={[styles.black, black.style]} />
      <Layer source={glowPicture} style={[styles.glow, booster.style]} />
      <Layer source={boosterPicture} style={[styles.booster, booster.style]} />
      <Animated.View style={packAppearing}>
        <Animated.View style={[PACK, movedOften, floating.animatedStyle]}>
          <Layer source={topPicture} style={[styles.top, slices.slice1Style]} />
          <Layer source={bottomPicture} style={[styles.bottom, slices.slice2Style]} />
          <Layer source={blurPicture} style={[styles.blade, blade.blurStyle]} />
        </Animated.View>
      </Animated.View>
      <Layer source={explosionPicture} style={[styles.explosion, explosion.style]} />
      <Layer source={sparkPicture} style={[styles.spark, spark.style]} />
      <Animated.View style={[styles.white, white.style]} />
    </View>
  );
}

interface LayerProps extends Pick<ComponentProps<typeof Animated.View>, 'style'> {
  source: ImageRequireSource;
}

const Layer = ({ source, style }: LayerProps) => (
  <Animated.View style={[styles.layer, style]}>
    <FastImage source={source} style={styles.picture} />
  </Animated.View>
);

const centre = { alignItems: 'center', justifyContent: 'center' } as const;
const sized = (width: number, aspectRatio = 1) => ({ width: rem(width), aspectRatio });

const styles = StyleSheet.create({
  // The halves of the pack fit together one way only, whatever the language.
  stage: { flex: 1, ...centre, overflow: 'hidden', direction: 'ltr', pointerEvents: 'none' },
  centred: { ...StyleSheet.absoluteFill, ...centre },
  layer: { position: 'absolute', ...movedOften },
  picture: { width: '100%', height: '100%' },
  farDust: { ...sized(900, 1399 / 1400), opacity: 0.5 },
  nearDust: sized(1000),
  black: { ...StyleSheet.absoluteFill, ...movedOften, backgroundColor: Colors.black },
  glow: sized(700),
  booster: sized(260, 557 / 830),
  top: { ...sized(220, 550 / 457), top: 0, left: 0 },
  bottom: { ...sized(217, 540 / 437), top: rem(148), left: rem(3) },
  blade: { height: PACK.height, aspectRatio: 43 / 269, top: 0, left: rem(-20) },
  explosion: sized(1300),
  spark: { width: '100%', aspectRatio: 643 / 471 },
  white: { ...StyleSheet.absoluteFill, ...movedOften, backgroundColor: Colors.white },
});
