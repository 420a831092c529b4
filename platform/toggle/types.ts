/*
 * What both switches take. Without a `value` the browser's counts as off, so its press reports
 * true.
 */
import type { StyleProp, ViewStyle } from 'react-native';

export interface ToggleProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  thumbColor: string;
  trackColor: { true: string; false: string };
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}
