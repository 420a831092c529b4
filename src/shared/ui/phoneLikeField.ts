import type { TextStyle } from 'react-native';

/** A text field in a browser as on phones: no ring around it when focused, and it grows with its text. */
export const phoneLikeField = { outlineStyle: 'none', fieldSizing: 'content' } as object as TextStyle;
