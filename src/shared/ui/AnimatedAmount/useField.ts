/*
 * Moves the focus in and out of a text input for the caller, for a parent through the ref, and by
 * itself when the screen comes to the front. Requests go through one short timer, while
 * `isFocused` follows only the input's own events. The caller must spread `fieldProps` on the
 * input, or neither the requests nor the state have anything to work on.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { TextInput } from 'react-native';
import { isKeyboardVisible } from 'platform/keyboard/fieldFocus';
import { useLatest } from '../../hooks/useLatest';

/** A keyboard that was put away comes back only for a field that takes the focus anew, a moment later. */
const FOCUS_DELAY = 100;

export interface InputHandle {
  focus(): void;
  blur(): void;
}

interface Options {
  ref?: Ref<InputHandle>;
  autoFocus: boolean;
  editable: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
}

/** The focus of the hidden text field that takes the keystrokes. */
export function useField({ ref, autoFocus, editable, onFocus, onBlur }: Options) {
  const field = useRef<TextInput>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isFocused, setIsFocused] = useState(false);
  const navigation = useContext(NavigationContext);

  // Focus and blur share the timer, so an action scheduled here replaces one that still waits.
  const later = (action: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(action, FOCUS_DELAY);
  };
  // An input can keep the focus after its keyboard is gone. It is then blurred first, so that the
  // delayed call counts as a new focus.
  const focus = () => {
    if (field.current?.isFocused() && isKeyboardVisible()) return;
    field.current?.blur();
    later(() => field.current?.focus());
  };
  // A focused input reports through its own blur event, which calls `onBlur` below. One without
  // focus would send no event, so `onBlur` is called directly.
  const blur = () =>
    later(() => {
      if (field.current?.isFocused()) field.current.blur();
      else onBlur?.();
    });

  useImperativeHandle(ref, () => ({ focus, blur }));
  useEffect(() => () => clearTimeout(timer.current), []);

  // `focus` is a new function at each render. Going through the ref keeps it out of the
  // dependencies, so a render alone doesn't take the focus again.
  const latestFocus = useLatest(focus);
  // A screen in the background waits for its focus event. The returned function removes that
  // listener; outside a navigator there is none, and the focus is taken at once.
  useEffect(() => {
    if (!autoFocus || !editable) return;
    const takeFocus = () => latestFocus.current();
    if (!navigation || navigation.isFocused()) takeFocus();
    return navigation?.addListener('focus', takeFocus);
  }, [autoFocus, editable, latestFocus, navigation]);

  return {
    isFocused,
    focus,
    fieldProps: {
      ref: field,
      onFocus: () => {
        setIsFocused(true);
        onFocus?.();
      },
      onBlur: () => {
        setIsFocused(false);
        onBlur?.();
      },
    },
  };
}
