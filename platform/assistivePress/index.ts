import type { AssistivePress } from './types';

const pressByKey = (press: () => void) => (event: KeyboardEvent) => {
  if (event.key !== 'Enter' && event.key !== ' ') return;
  event.preventDefault();
  // A key still held down from the control before is no press of this one.
  if (!event.repeat) press();
};

/** Screen readers click the element itself; the mouse passes through it. */
export const assistivePress: AssistivePress = (press) => ({
  accessibilityRole: 'button',
  style: { pointerEvents: 'none' },
  ...{ tabIndex: 0, onClick: press, onKeyDown: pressByKey(press) },
});
