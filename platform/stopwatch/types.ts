import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import type { Pose } from '../pose';

export interface Stopwatch {
  /** Milliseconds that it has run: until now, or until a moment of `performance.now()` since it last went on. */
  read: (moment?: number) => number;
  /** Starts, or goes on. */
  run: () => void;
  stop: () => void;
  /** Stops it, at 0. */
  reset: () => void;
}

export type UseStopwatch = () => Stopwatch;

/** A way that a view takes once, from one reading of the stopwatch on. */
export interface TimedMotion {
  delay: number;
  duration: number;
  /** A worklet. `progress` runs evenly from 0 to 1. */
  getPose: (progress: number) => Pose;
}

export interface TimedViewProps extends ViewProps {
  stopwatch: Stopwatch;
  motion: TimedMotion;
  /** It stays as it is at this reading. */
  heldAt?: number;
}

/** Moves beside the app's scripts, and is always where the stopwatch has it. Once at its end it can't be seen. */
export type TimedView = ComponentType<TimedViewProps>;
