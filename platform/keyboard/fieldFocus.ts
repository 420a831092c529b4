import type { TextInput, ViewProps } from 'react-native';

/** Whether a focused field can be typed into: a browser takes the keyboard away only together with the focus. */
export const isKeyboardVisible = (): boolean => true;

/** For a view that stands for a text field: pressing anything else takes the focus from the field first. */
export const keepsFieldFocused = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
} as ViewProps;

/** Lets the user type, without the browser scrolling the field's sheet or screen for it. */
export const focusInPlace = (field: TextInput | null): void =>
  (field as HTMLElement | null)?.focus({ preventScroll: true });
