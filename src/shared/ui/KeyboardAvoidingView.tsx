import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from 'platform/keyboard';

/** Stands last on a screen and is as high as the keyboard, so that what stands above it stays in view. */
export function KeyboardAvoidingView() {
  const keyboard = useKeyboardHeight();
  // The keyboard covers the inset that the screen's last control keeps free.
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: Math.max(0, keyboard - bottom) }} />;
}
