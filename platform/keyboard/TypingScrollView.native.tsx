import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** Keeps the line that is being typed above the keyboard, by so many points. */
export const TypingScrollView = ({ distance, ...props }: ScrollViewProps & { distance: number }) => (
  <KeyboardAwareScrollView bottomOffset={distance} {...props} />
);
