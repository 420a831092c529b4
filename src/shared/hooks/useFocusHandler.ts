import { useRef, type ComponentRef } from 'react';
import type { TextInput } from 'react-native';
import { OS } from 'platform/os';
import { useMount } from './useMount';

const FOCUS_DELAY = 100;
const KEYBOARD_LEAVING_TIME = 500;

/** Steers the focus of one text field, which takes `textInputRef` and `autoFocus`. */
export function useFocusHandler(autoFocus = false) {
  const textInputRef = useRef<ComponentRef<typeof TextInput>>(null);
  const focus = () => textInputRef.current?.focus();
  const blur = () => textInputRef.current?.blur();
  const isFocused = () => textInputRef.current?.isFocused() ?? false;

  useMount(() => {
    if (!autoFocus) return;
    // Android brings up no keyboard for a field that has the focus from its start.
    if (OS === 'android') blur();
    const timer = setTimeout(focus, FOCUS_DELAY);
    return () => clearTimeout(timer);
  });

  const performAfterBlur = (action: () => void) => {
    if (!isFocused()) return action();
    blur();
    setTimeout(action, KEYBOARD_LEAVING_TIME);
  };

  return { textInputRef, autoFocus: autoFocus && OS !== 'android', isFocused, focus, blur, performAfterBlur };
}
