import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** What is left out is as the layout has it. A view that can't be seen takes no touches. */
export interface Pose {
  opacity?: number;
  translateY?: number;
  scale?: number;
}

export interface SwitchingViewProps extends ViewProps {
  isOn: Readonly<SharedValue<boolean>>;
  on?: Pose;
  off?: Pose;
  /** In milliseconds. */
  onTime: number;
  offTime?: number;
  /** While it is off, the keyboard and screen readers don't find it either. */
  isGoneWhenOff?: boolean;
}

/** Glides to its other pose when the switch flips, beside the app's scripts. A pose that changes is taken at once. */
export type SwitchingView = ComponentType<SwitchingViewProps>;
