/*
 * Draws a blinking caret with a CSS animation, so no React state or timer is involved.
 */
import Animated, { css } from 'react-native-reanimated';
import { Colors, rem } from 'src/shared/design';

/**
 * In each round of 1100 ms the caret is solid until 550, gone from 660 to 990, and then fades back
 * in. No last frame is given, so the round ends at the normal opacity.
 */
const blinking = css.create({
  caret: {
    width: rem(2),
    height: rem(24),
    borderRadius: rem(1),
    backgroundColor: Colors.pink,
    animationName: {
      '0%': { opacity: 1 },
      '50%': { opacity: 1 },
      '60%': { opacity: 0 },
      '90%': { opacity: 0 },
    },
    animationDuration: '1100ms',
    animationIterationCount: 'infinite',
  },
});

/** A caret that invites to type. */
export const TypingIndicator = () => <Animated.View style={blinking.caret} />;
