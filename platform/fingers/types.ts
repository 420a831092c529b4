import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/** A finger that went down. */
export interface Finger {
  /** In points from the left edge of the app's frame. */
  x: number;
  /** When it touched the glass, by `performance.now()`, however late the scripts hear of it. */
  moment: number;
}

export interface FingerAreaProps extends ViewProps {
  /** Comes for every finger, also while others rest on the area. */
  onFinger: (finger: Finger) => void;
}

/** Takes all fingers for itself: nothing scrolls, zooms, is selected or opens a menu under them. */
export type FingerArea = ComponentType<FingerAreaProps>;
