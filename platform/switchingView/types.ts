import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { Pose } from '../pose';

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

/**
 * Glides to its other pose when the switch flips, beside the app's scripts. A pose that changes is taken at once.
 * While it can't be seen it takes no touches.
 */
export type SwitchingView = ComponentType<SwitchingViewProps>;
