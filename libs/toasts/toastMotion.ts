import { withSpring, withTiming } from 'react-native-reanimated';

export interface ToastMotion {
  /** The edge of the window behind which the toast is out of sight. */
  edge: 'top' | 'bottom';
  /** The animation to a distance from the toast's place. */
  moveTo: (offset: number) => number;
}

/** How long a toast that was hidden is still drawn. */
export const EXIT_DURATION = 1000;

const slideIn = (edge: ToastMotion['edge']): ToastMotion => ({
  edge,
  // The damping ratio of a spring with damping 12, stiffness 70 and mass 0.3: it never overshoots.
  moveTo: (offset) => withSpring(offset, { duration: 300, dampingRatio: 1.3 }),
});

const slideOut = (edge: ToastMotion['edge']): ToastMotion => ({
  edge,
  moveTo: (offset) => withTiming(offset, { duration: EXIT_DURATION }),
});

export const entrances = { top: slideIn('top'), bottom: slideIn('bottom') };
export const exits = { top: slideOut('top'), bottom: slideOut('bottom') };
