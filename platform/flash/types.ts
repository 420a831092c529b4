import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/** In milliseconds. */
export interface Flash {
  hold: number;
  fade: number;
}

export interface FlashingViewProps extends ViewProps {
  /** Each new one shows the view at once, holds it and lets it fade, and takes the place of the last. */
  flash?: Flash;
  /** It can't be seen without a flash. */
  isHidden?: boolean;
}

/** Fades beside the app's scripts. */
export type FlashingView = ComponentType<FlashingViewProps>;
