/*
 * Plays the opening of the pack as a fixed timeline of about seven seconds, then gives way to the
 * status screen. The hooks at the top each supply plays, which the layers are wrapped in, and most
 * of them also supply triggers, which the timers set on mount call at their moments. The layers
 * don't know of each other: what looks like one event, such as the cut, the parting halves and the
 * leaping booster, is held together by the times alone. A change to one duration in the hooks
 * therefore calls for a look at the times here.
 */
import { StyleSheet, View, type ImageRequireSource, type ViewStyle } from 'react-native';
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
import { LoadsAhead } from 'platform/picture/LoadsAhead';
import { PlayedView } from 'platform/play';
import type { Play } from 'platform/play/types';
import { Colors, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { fadeIn } from '../../components/Boosters/fadeIn';
import {
  useDimmingAnimation,
  useExplosionAnimation,
  useOpacityAnimation,
  useRotationAnimation,
  useSpinningFadeInZoomInAnimation,
} from '../../hooks/opening/lights';
import { PACK, useBlurAnimation, useFloatingAnimation, useSliceAnimation } from '../../hooks/opening/pack';
import { useFadeAndZoomAnimation } from '../../hooks/opening/useFadeAndZoomAnimation';

const dustAppearing = fadeIn(500);
/**
 * Its 0.5 matches the opacity of the farDust style, so the layer doesn't jump when it has
 * appeared.
 */
const farDustAppearing = fadeIn(500, 0.5);
const packAppearing = fadeIn(600);

/**
 * The paid pack is torn open and shows its booster. Without a graphics chip a picture that turns costs more than twice as
 * much as one that only grows, so of those that fill the screen no more than one turns at a time.
 */
export function BoostersOpening() {
  const { replace } = useAppNavigation();
  const farDust = useRotationAnimation(80_000);
  const nearDust = useRotationAnimation(70_000);
  const dust = useDimmingAnimation();
  const black = useOpacityAnimation();
  const white = useOpacityAnimation();
  const booster = useFadeAndZoomAnimation();
  const floating = useFloatingAnimation();
  const slices = useSliceAnimation();
  const blade = useBlurAnimation({ rotate: '85deg', scale: 1.8 });
  const explosion = useExplosionAnimation();
  const spark = useSpinningFadeInZoomInAnimation();

  useMount(() => {
    // The steps of one moment share a timer and run in the order given.
    const at = (time: number, ...steps: (() => void)[]) =>
      setTimeout(() => steps.forEach((step) => step()), time);
    // The times fit the durations. The zoom starts at 3840 and takes 2600 ms, so it ends at 6440,
    // just as the swell of 400 ms begins. That ends at 6840, as does the white, which starts at
    // 6540 and takes 300 ms. The screen is replaced at that moment, behind full white. Likewise
    // the booster starts to fade in at 3790, together with the slicing, so that it is there once
    // the halves part.
    const timers = [
      at(
        2200,
        () => black.triggerOpacityAnimation(1, 2000),
        () => triggerHaptic('soft'),
        dust.triggerDimming,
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
    // Without this, leaving early would still replace whatever screen had come next and set off
    // the haptics.
    return () => timers.forEach(clearTimeout);
  });

  // Later layers lie over earlier ones. The black covers the dust but not the booster or the pack,
  // the booster stays behind the pack until the halves part, and the white comes last to cover
  // everything.
  return (
    <View style={styles.stage}>
      <Layer
        source={dust2Picture}
        plays={[farDust.rotationStyle, dust.style]}
        style={styles.farDust}
        entering={farDustAppearing}
      />
      <Layer
        source={dust1Picture}
        plays={[nearDust.rotationStyle, dust.style]}
        style={styles.nearDust}
        entering={dustAppearing}
      />
      <PlayedView play={black.style} style={styles.black} />
      <Layer source={glowPicture} plays={booster.style} style={styles.glow} />
      <Layer source={boosterPicture} plays={[booster.swayStyle, ...booster.style]} style={styles.booster} />
      <Animated.View style={packAppearing}>
        <PlayedView play={floating.animatedStyle}>
          <PlayedView play={floating.shakeStyle} style={PACK}>
            <Layer source={topPicture} plays={[slices.slice1Style]} style={styles.top} />
            <Layer source={bottomPicture} plays={[slices.slice2Style]} style={styles.bottom} />
            <Layer source={blurPicture} plays={[blade.blurStyle]} style={styles.blade} />
          </PlayedView>
        </PlayedView>
      </Animated.View>
      <Layer source={explosionPicture} plays={[explosion.style]} style={styles.explosion} />
      <Layer source={sparkPicture} plays={[spark.style]} style={styles.spark} />
      <PlayedView play={white.style} style={styles.white} />
    </View>
  );
}

/**
 * A picture inside one nested view for each play, so that several transforms combine without
 * knowing of each other. For the booster the order from the outside is sway, swell, zoom, fade;
 * the glow takes the same list without the sway.
 */
interface LayerProps {
  source: ImageRequireSource;
  /** The outermost comes first. */
  plays: Play[];
  /**
   * Gives the size and place. The views inside fill it, so they need no sizes of their own.
   */
  style: ViewStyle;
  entering?: ReturnType<typeof fadeIn>;
}

/** Each layer fades by itself: a group that fades would be drawn twice. */
const Layer = ({ source, plays, style, entering }: LayerProps) => (
  <Animated.View style={[styles.layer, style, entering]}>
    {plays.reduceRight(
      (content, play) => (
        <PlayedView play={play} style={styles.picture}>
          {content}
        </PlayedView>
      ),
      // Its picture is unpacked beside the frames, not in one of them.
      <LoadsAhead value>
        <FastImage source={source} style={styles.picture} />
      </LoadsAhead>,
    )}
  </Animated.View>
);

/**
 * The height follows from the aspect ratio: the booster, 260 wide at 557 / 830, is about 387 high.
 */
const sized = (width: number, aspectRatio = 1) => ({ width: rem(width), aspectRatio });

/**
 * The halves overlap: the top one is 220 * 457 / 550, or about 183, high, while the bottom one
 * starts at 148. Moving one means moving the other, and the blade with them.
 */
const styles = StyleSheet.create({
  // The halves of the pack fit together one way only, whatever the language.
  stage: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    direction: 'ltr',
    pointerEvents: 'none',
  },
  layer: { position: 'absolute' },
  picture: { width: '100%', height: '100%' },
  // The middle of a square of 900, whose rest is empty.
  farDust: { ...sized(460, 1399 / 1400), opacity: 0.5 },
  nearDust: sized(1000),
  black: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black },
  glow: sized(700),
  booster: sized(260, 557 / 830),
  top: { ...sized(220, 550 / 457), top: 0, left: 0 },
  bottom: { ...sized(217, 540 / 437), top: rem(148), left: rem(3) },
  blade: { height: PACK.height, aspectRatio: 43 / 269, top: 0, left: rem(-20) },
  explosion: sized(1300),
  spark: { width: '100%', aspectRatio: 643 / 471 },
  white: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white },
});
