import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { StyleProp, TextProps, TextStyle, ViewStyle } from 'react-native';

export interface PlainViewProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A view for the rows of long lists. It only lays out and paints: it hears no touches, and anchors nothing absolute. */
export type PlainView = ComponentType<PlainViewProps>;

/** A text for such rows: it only shows. */
export type PlainText = ComponentType<{
  style?: StyleProp<TextStyle>;
  role?: TextProps['role'];
  testID?: string;
  children?: ReactNode;
}>;

/** For a vector drawing that many rows show. `children` is a constant, and draws nothing but that. */
export type PlainDrawing = (props: { children: ReactElement }) => ReactNode;
