import type { TextStyle } from 'react-native';

/** Puts lines at a side of the layout, whatever their script: a Latin name in an Arabic list stands at the right. */
export interface TextAlign {
  start?: TextStyle;
  end: TextStyle;
}
