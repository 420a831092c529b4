import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

interface MovingViewProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Springs to its new place, from left or right, when its parent has drawn it elsewhere. */
export type GlidingView = ComponentType<MovingViewProps>;

interface SlidingViewProps extends MovingViewProps {
  /** How many points below its place the view starts. */
  from?: number;
  /** How many points below its place the view goes, to stay there. */
  to?: number;
}

/** Slides in or out once, when it is first shown. */
export type SlidingView = ComponentType<SlidingViewProps>;

/** Whether a view is on a screen that is put away, where it has no place to measure. */
export type IsPutAway = (view: View | null) => boolean;
