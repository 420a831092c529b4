import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { navigate } from 'src/shared/navigation/appNavigation';
import { EnableDevMenu } from './EnableDevMenu';

/** In builds with the developer menus, three taps on the content open one. */
export function withDevMenu(
  content: ReactElement,
  menu: 'DevMenu' | 'GameDevMenu' = 'DevMenu',
): ReactElement {
  if (!EnableDevMenu) return content;
  const tripleTap = Gesture.Tap()
    .numberOfTaps(3)
    .runOnJS(true)
    .onStart(() => navigate(menu));
  return (
    <GestureDetector gesture={tripleTap}>
      <View collapsable={false}>{content}</View>
    </GestureDetector>
  );
}
