import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Pose } from '../pose';

export interface PlayPose extends Pose {
  /** In degrees. */
  rotate?: number;
}

/** A worklet. `progress` runs evenly from 0 to 1; the pose names the same things all the way. */
export type GetPose = (progress: number) => PlayPose;

/** A motion that is known ahead, and so is played beside the app's scripts. */
export interface Play {
  /** Plays it once, perhaps only up to some progress, or in another time. Its views stay as it leaves them. */
  start: (to?: number, duration?: number) => void;
}

interface Options {
  /** It starts by itself, and repeats. */
  isEndless?: boolean;
  /** A browser goes straight from pose to pose, in so many steps. Each makes the start dearer. */
  steps?: number;
}

/** The arguments of the first call hold. */
export type UsePlay = (duration: number, getPose: GetPose, options?: Options) => Play;

export interface PlayedViewProps {
  play: Play;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Takes the poses of a play. For several plays at once, put one such view into another. */
export type PlayedView = ComponentType<PlayedViewProps>;
