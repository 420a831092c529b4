/*
 * Shows a page in a sandboxed iframe, after withStandIn has replaced an address below `.example`.
 */
import { View } from 'react-native';
import { RIGHTS, withStandIn } from './standIn';
import type { WebViewProps } from './types';

export const WebView = ({ url, title, style }: WebViewProps) => (
  <View style={style}>
    <iframe src={withStandIn(url)} title={title} sandbox={RIGHTS} style={{ flex: 1, border: 0 }} />
  </View>
);
