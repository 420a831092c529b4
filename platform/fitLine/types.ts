import type { Text } from 'react-native';

/**
 * Shrinks a one-line text until it fits its place. Phones do this by themselves for `adjustsFontSizeToFit`;
 * browsers need the call after each change of the text.
 */
export type FitLine = (line: Text | null) => void;
