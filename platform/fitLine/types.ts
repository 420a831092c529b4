import type { Text } from 'react-native';

/**
 * Shrinks a one-line text until it fits its place. Phones do this by themselves for `adjustsFontSizeToFit`;
 * browsers need the call after each change of the text.
 */
export type FitLine = (line: Text | null) => void;

/** Shrinks a text of several lines, whose words stay whole. Follows its changes until the result is called. */
export type KeepLinesFitting = (text: Text | null) => (() => void) | undefined;
