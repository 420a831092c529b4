import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { navigate } from 'src/shared/navigation/appNavigation';
import { EnableDevMenu } from './EnableDevMenu';

/** In builds with the developer menu, three taps on the content open it. */
export function withDevMenu(content: ReactElement): ReactElement {
  if (!EnableDevMenu) return content;
  const tripleTap = Gesture.Tap()
    .numberOfTaps(3)
    .runOnJS(true)
    .onStart(() => navigate('DevMenu'));
  return (
    <GestureDetector gesture={tripleTap}>
      <View collapsable={false}>{content}</View>
    </GestureDetector>
  );
}
