import type { AssistivePress } from './types';

export const assistivePress: AssistivePress = (press) => ({
  accessible: true,
  accessibilityRole: 'button',
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: press,
});
