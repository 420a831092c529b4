import type { ComponentType, FC, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface TwoStopSheetHandle {
  /** Back to the resting place and the start of the content, at once. */
  reset(): void;
}

interface TwoStopSheetProps {
  ref?: Ref<TwoStopSheetHandle>;
  restingHeight: number;
  /** Keep its identity. */
  background: FC<{ style?: StyleProp<ViewStyle> }>;
  /** Styles the scroll view that holds the children. */
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Rests at the bottom of its parent, and can be pulled up to fill it. Only then does its content scroll. */
export type TwoStopSheet = ComponentType<TwoStopSheetProps>;
