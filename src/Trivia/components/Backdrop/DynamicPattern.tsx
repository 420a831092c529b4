import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import logo from 'assets/images/trivia/trivia_logo.webp';
import { useFrameSize } from 'platform/frame';
import { movedOften } from 'platform/motion';
import { rem } from 'src/shared/design';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { AnimatedVazImage } from 'src/shared/ui/FastImage/AnimatedVazImage';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { items, type PatternItem } from './items';
import { GATHERING_AFTER, MOVE, SPREAD_FOR } from './timing';

/** The room above the card that the logo needs at its smallest. */
export const LEAST_TITLE_ROOM = rem(96);
const LOGO_HEIGHT = rem(200);
const GATHERED_SCALE = 0.6;

const ARRIVAL = { stiffness: 200, damping: 22, mass: 1 };

interface Props {
  isGameStarted: boolean;
  /** How far from the top of the screen the card begins. */
  cardTop: number;
}

/**
 * The logo grows into view, pictures fly in around it, and all gathers at the top to make room for the card. When the
 * pool opens, the pattern spreads out once more.
 */
export function DynamicPattern({ isGameStarted, cardTop }: Props) {
  /** Each from 0 to 1: the logo is there, the pictures are, all is gathered. */
  const logoShown = useSharedValue(0);
  const arrived = useSharedValue(0);
  const gathered = useSharedValue(0);

  useScreenTransitionEffect({
    onTransitionEnd() {
      logoShown.set(withTiming(1, MOVE));
      arrived.set(withDelay(MOVE.duration, withSpring(1, ARRIVAL)));
      gathered.set(withDelay(GATHERING_AFTER, withTiming(1, MOVE)));
    },
  });

  const wasStarted = useRef(isGameStarted);
  useEffect(() => {
    if (isGameStarted && !wasStarted.current) {
      gathered.set(withSequence(withTiming(0, MOVE), withDelay(SPREAD_FOR, withTiming(1, MOVE))));
    }
    wasStarted.current = isGameStarted;
  }, [gathered, isGameStarted]);

  return (
    <View aria-hidden style={[styles.layer, leftToRight]}>
      <Logo shown={logoShown} gathered={gathered} cardTop={cardTop} />
      {items.map((item, index) => (
        <Item key={index} item={item} arrived={arrived} gathered={gathered} />
      ))}
    </View>
  );
}

const mix = (from: number, to: number, share: number) => {
  'worklet';
  return from + (to - from) * share;
};

interface LogoProps extends Record<'shown' | 'gathered', SharedValue<number>> {
  cardTop: number;
}

/** A high card leaves it less room: it is smaller then, and stands higher. */
function Logo({ shown, gathered, cardTop }: LogoProps) {
  const { height } = useFrameSize();
  const { top } = useSafeAreaInsets();
  const room = cardTop - top;
  const scale = Math.min(GATHERED_SCALE, (room - rem(8)) / LOGO_HEIGHT);
  const middle = Math.min(LOGO_HEIGHT / 2, room - (scale * LOGO_HEIGHT) / 2);
  const way = top + middle - height / 2;
  const look = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [
      { translateY: way * gathered.get() },
      { scale: mix(mix(3, 1, shown.get()), scale, gathered.get()) },
    ],
  }));
  return (
    <AnimatedVazImage
      source={logo}
      resizeMode="contain"
      style={[styles.logo, { top: (height - LOGO_HEIGHT) / 2 }, look]}
    />
  );
}

interface ItemProps extends Record<'arrived' | 'gathered', SharedValue<number>> {
  item: PatternItem;
}

function Item({ item, arrived, gathered }: ItemProps) {
  const { width: across, height: down } = useFrameSize();
  const { source, side, outside, spread, gathered: end, size, scale, opacity, turn } = item;
  const inwards = side === 'left' ? 1 : -1;
  const look = useAnimatedStyle(() => {
    const [here, there] = [arrived.get(), gathered.get()];
    const top = mix(outside[0], spread[0], here) + (end[0] - spread[0]) * there;
    const inset = mix(outside[1], spread[1], here) + (end[1] - spread[1]) * there;
    return {
      opacity: mix(1, opacity, there),
      transform: [
        { translateX: inset * across * inwards },
        { translateY: top * down },
        { rotate: `${turn * there}deg` },
        { scale: mix(1, scale, there) },
      ],
    };
  });
  return (
    <Animated.View style={[styles.item, { width: size[0], height: size[1], [side]: 0 }, look]}>
      <FastImage source={source} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  logo: {
    position: 'absolute',
    alignSelf: 'center',
    height: LOGO_HEIGHT,
    aspectRatio: 356 / 203,
    ...(movedOften as object),
  },
  item: { position: 'absolute', top: 0, ...movedOften },
});
