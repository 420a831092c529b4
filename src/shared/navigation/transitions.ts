import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';

/** How screens enter. Without options, a screen is pushed in from the side. */
export const slideUp: StackNavigationOptions = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  animation: 'slide_from_bottom',
};
export const fade: StackNavigationOptions = { animation: 'fade' };
export const noBackGesture: StackNavigationOptions = { gestureEnabled: false };
