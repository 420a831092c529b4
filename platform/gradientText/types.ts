import type { ComponentType } from 'react';
import type { StyleProp, TextProps, ViewStyle } from 'react-native';

interface Props extends Pick<TextProps, 'children' | 'role' | 'testID'> {
  /** Keep its identity. */
  as: ComponentType<TextProps>;
  /** From the top left corner to the bottom right one. */
  colors: readonly [string, string, ...string[]];
  /** Styles the box around the text. */
  style?: StyleProp<ViewStyle>;
}

/** Text that is filled with a gradient. */
export type GradientText = ComponentType<Props>;
