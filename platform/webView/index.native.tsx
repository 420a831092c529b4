import { WebView as PhoneWebView } from 'react-native-webview';
import type { WebViewProps } from './types';

export const WebView = ({ url, title, style }: WebViewProps) => (
  <PhoneWebView source={{ uri: url }} accessibilityLabel={title} containerStyle={style} />
);
