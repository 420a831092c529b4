/*
 * Plays a motion on a phone as one shared progress value that moves linearly. `usePlay` makes the
 * play, and starts an endless one after mounting; each `PlayedView` that is given the play works
 * out its style from the same progress, so they move together.
 */
import { useEffect, useState } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import type { GetPose, Play, PlayedView as Played, UsePlay } from './types';

interface PhonePlay extends Play {
  progress: SharedValue<number>;
  getPose: GetPose;
}

export const usePlay: UsePlay = (ownDuration, getPose, { isEndless } = {}) => {
  const progress = useSharedValue(0);
  // State without a setter keeps one object for the component's life, so the first duration and
  // pose function hold.
  const [play] = useState<PhonePlay>({
    progress,
    getPose,
    start(to = 1, duration = ownDuration) {
      const run = withTiming(to, { duration, easing: Easing.linear });
      // With -1 the run repeats without end, each time from the value where it began.
      progress.set(isEndless ? withRepeat(run, -1) : run);
    },
  });
  useEffect(() => {
    if (isEndless) play.start();
  }, [isEndless, play]);
  return play;
};

export const PlayedView: Played = ({ play, style, children }) => {
  const { progress, getPose } = play as PhonePlay;
  const pose = useAnimatedStyle(() => {
    // What a pose leaves out stays neutral: `{ rotate: 90 }` gives `90deg`, opacity 1, scale 1 and
    // no shift.
    const { opacity = 1, translateX = 0, translateY = 0, rotate = 0, scale = 1 } = getPose(progress.get());
    return {
      opacity,
      transform: [{ translateX }, { translateY }, { rotate: `${rotate}deg` }, { scale }],
    };
  });
  return <Animated.View style={[style, pose]}>{children}</Animated.View>;
};
