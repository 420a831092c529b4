import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import { useKeyboardHeight } from 'platform/keyboard';

/** Android's back button takes the keyboard away, but leaves the focus in the field: this takes it, too. */
export function useLeavingWithKeyboard(field: RefObject<Pick<TextInput, 'blur'> | null>): void {
  const hasKeyboard = useKeyboardHeight() > 0;
  const leave = useEffectEvent(() => field.current?.blur());
  useEffect(() => (hasKeyboard ? () => leave() : undefined), [hasKeyboard]);
}
