/*
 * Plays a screen that gets covered, with a hand-made navigation object in place of a navigator.
 * The test sets the focus and calls the stored listener itself, so it decides when the hook hears
 * of a change.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ComponentProps, ReactNode } from 'react';
import { useWhileInFront } from './useWhileInFront';

type Navigation = ComponentProps<typeof NavigationContext.Provider>['value'];

test('a screen keeps its last look while another one is over it', () => {
  let isFocused = true;
  const listeners: Partial<Record<string, () => void>> = {};
  const navigation = {
    isFocused: () => isFocused,
    addListener: (event: string, listener: () => void) => {
      listeners[event] = listener;
      return () => undefined;
    },
  } as unknown as Navigation;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
  );
  const { result, rerender } = renderHook(useWhileInFront<string>, { wrapper, initialProps: 'paying' });

  // The result is being opened as the payment ends.
  isFocused = false;
  // No blur event has been sent: the hook asks isFocused again at this drawing, and so holds the
  // new value back in time.
  rerender('idle');
  expect(result.current).toBe('paying');

  isFocused = true;
  act(() => listeners.focus?.());
  expect(result.current).toBe('idle');
});
