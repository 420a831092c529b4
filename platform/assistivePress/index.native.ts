/*
 * Makes a view a button for screen readers, with one press handler for both systems' gestures.
 */
import type { AssistivePress } from './types';

export const assistivePress: AssistivePress = (press) => ({
  accessible: true,
  accessibilityRole: 'button',
  // VoiceOver's double tap.
  onAccessibilityTap: press,
  // TalkBack's.
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: press,
});
