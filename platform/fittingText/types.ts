import type { ComponentType, Ref } from 'react';
import type { Text, TextProps } from 'react-native';

/** A text that keeps its place with `adjustsFontSizeToFit`, and shrinks only where it lacks room. */
export type FittingText = ComponentType<TextProps & { ref?: Ref<Text> }>;
