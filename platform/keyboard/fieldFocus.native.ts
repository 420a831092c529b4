import { Keyboard, type TextInput, type ViewProps } from 'react-native';

/** Whether a focused field can be typed into: the user may have put the keyboard away. */
export const isKeyboardVisible = (): boolean => Keyboard.isVisible();

/** For a view that stands for a text field. */
export const keepsFieldFocused: ViewProps = {};

export const focusInPlace = (field: TextInput | null): void => field?.focus();
