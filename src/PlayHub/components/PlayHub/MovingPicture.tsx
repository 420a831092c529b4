import type { ImageStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import type { PictureProps } from 'platform/picture/types';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { AnimationValue } from './CarouselCard';

/** Half a page before the middle, in it, and a page after it. */
type Course = readonly [before: number, centred: number, after: number];

/** Applied in this order. Points and degrees. */
export type Motion = readonly (readonly [
  kind: 'scale' | 'rotate' | 'translateX' | 'translateY',
  course: Course,
])[];

interface Props extends Pick<PictureProps, 'source'> {
  animationValue: AnimationValue;
  motion: Motion;
  /** The picture's place and size. */
  style: ImageStyle;
}

/** A picture in front of a card's ground, which moves as the card slides in and out. */
export function MovingPicture({ animationValue, motion, style, source }: Props) {
  const moved = useAnimatedStyle(() => ({
    transform: motion.map(([kind, course]) => {
      const value = interpolate(animationValue.get(), [-0.5, 0, 1], course, 'clamp');
      return { [kind]: kind === 'rotate' ? `${value}deg` : value };
    }) as never,
  }));
  return (
    <Animated.View
      aria-hidden
      style={[{ position: 'absolute', pointerEvents: 'none' }, style as object, moved]}
    >
      <FastImage source={source} resizeMode="contain" style={{ width: '100%', height: '100%' }} />
    </Animated.View>
  );
}
