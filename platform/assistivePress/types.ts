import type { ViewProps } from 'react-native';

/** Lets a keyboard or a screen reader press a view that fingers and the mouse can't press. */
export type AssistivePress = (press: () => void) => ViewProps;
