import type { StyleProp, ViewStyle } from 'react-native';

/** Shows a web page within a screen. */
export interface WebViewProps {
  url: string;
  /** Names the page for those who cannot see it. */
  title: string;
  style?: StyleProp<ViewStyle>;
}
