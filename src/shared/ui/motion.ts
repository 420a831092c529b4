import type { ViewStyle } from 'react-native';
import type { CSSStyle } from 'react-native-reanimated';

// Fading in and out, alike on all platforms.

interface Entrance {
  /** Milliseconds. */
  duration?: number;
  delay?: number;
  /** How many points below its place the view starts. */
  rise?: number;
}

/** The style of an animated view that fades in when it is first shown. */
export const entrance = ({ duration = 350, delay = 0, rise = 0 }: Entrance = {}): CSSStyle<ViewStyle> => ({
  animationName: {
    from: { opacity: 0, transform: [{ translateY: rise }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  animationDuration: duration,
  animationDelay: delay,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'backwards',
});

/** The style of an animated view that leaves as it has come, and stays unseen. */
export const exit = ({ duration = 350, rise = 0 }: Entrance = {}): CSSStyle<ViewStyle> => ({
  animationName: {
    from: { opacity: 1, transform: [{ translateY: 0 }] },
    to: { opacity: 0, transform: [{ translateY: rise }] },
  },
  animationDuration: duration,
  animationDelay: 0,
  animationTimingFunction: 'ease-in',
  animationFillMode: 'forwards',
});
