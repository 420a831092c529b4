import type { ReactNode } from 'react';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { rem } from 'src/shared/design';

export const CAROUSEL_CARD_WIDTH = rem(226);
export const CAROUSEL_CARD_HEIGHT = rem(340);

const size = { width: CAROUSEL_CARD_WIDTH, height: CAROUSEL_CARD_HEIGHT };

/** How many pages after the middle a page stands, with fractions while it moves. */
export type AnimationValue = SharedValue<number>;

/** Fades while it is not in the middle. */
export function CarouselCard({
  children,
  animationValue,
}: {
  children: ReactNode;
  animationValue?: AnimationValue;
}) {
  const fading = useAnimatedStyle(() => ({
    opacity: animationValue ? interpolate(animationValue.get(), [-0.5, 0, 1], [0.5, 1, 0.5], 'clamp') : 1,
  }));
  return <Animated.View style={[size, fading]}>{children}</Animated.View>;
}
