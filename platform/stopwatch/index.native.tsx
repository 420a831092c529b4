/*
 * Keeps a stopwatch as one shared value that a linear animation raises by 1 a millisecond, so
 * views can follow it in worklets. The scripts hold only two flags beside it, and every change
 * goes through `run`, `stop` and `reset`.
 */
import { useState } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { toStyle } from '../pose';
import type { Stopwatch, TimedView as Timed, UseStopwatch } from './types';

interface PhoneStopwatch extends Stopwatch {
  time: SharedValue<number>;
}

/** Longer than it ever runs. */
const LONG = 24 * 60 * 60 * 1000;

function createStopwatch(time: SharedValue<number>): PhoneStopwatch {
  let isRunning = false;
  /** What is set takes a moment to be read. */
  let isAtStart = true;
  // After `reset` the shared value may still give its old number, so the flag answers 0 until the
  // next `run`.
  const readNow = () => (isAtStart ? 0 : time.get());
  return {
    time,
    read: (moment) =>
      isRunning && moment !== undefined ? Math.max(0, readNow() - (performance.now() - moment)) : readNow(),
    run() {
      if (isRunning) return;
      // Read before `isAtStart` falls, or a run right after `reset` would go on from the old
      // number. From 500 it glides to 500 + LONG within LONG, which is 1 a millisecond.
      const end = readNow() + LONG;
      isRunning = true;
      isAtStart = false;
      time.set(withTiming(end, { duration: LONG, easing: Easing.linear }));
    },
    stop() {
      isRunning = false;
      cancelAnimation(time);
    },
    reset() {
      isRunning = false;
      isAtStart = true;
      cancelAnimation(time);
      time.set(0);
    },
  };
}

export const useStopwatch: UseStopwatch = () => {
  const time = useSharedValue(0);
  return useState(() => createStopwatch(time))[0];
};

export const TimedView: Timed = ({ stopwatch, motion, heldAt, style, ...props }) => {
  const { time } = stopwatch as PhoneStopwatch;
  const { delay, duration, getPose } = motion;
  const pose = useAnimatedStyle(() => {
    // With a delay of 200 and a duration of 400, a reading of 300 gives 0.25. Before 200 the first
    // pose holds, and from 600 on the view is unseen.
    const progress = ((heldAt ?? time.get()) - delay) / duration;
    return progress < 1 ? toStyle(getPose(Math.max(progress, 0))) : { opacity: 0 };
  });
  return <Animated.View {...props} style={[style, pose]} />;
};
