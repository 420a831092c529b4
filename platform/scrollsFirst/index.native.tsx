import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { OS } from '../os';
import type { ScrollsFirst as Component } from './types';

/** On Android a drag would take each finger a moment before the scroll view within does. An iPhone asks the inner view first. */
export const ScrollsFirst: Component = ({ drag, isScrollable, children }) => {
  if (!drag || OS === 'ios') return children;
  const scroll = Gesture.Native()
    .enabled(isScrollable)
    .shouldCancelWhenOutside(false)
    .blocksExternalGesture(drag);
  return <GestureDetector gesture={scroll}>{children}</GestureDetector>;
};
