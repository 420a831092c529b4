import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PlainViewProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A view for the rows of long lists. It only lays out and paints: it hears no touches, and anchors nothing absolute. */
export type PlainView = ComponentType<PlainViewProps>;
