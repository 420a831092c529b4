import { View } from 'react-native';
import { buildSettings } from '../buildSettings';
import type { WebViewProps } from './types';

/** Hosts below ".example" exist nowhere: the sandbox has their pages. */
const withStandIn = (url: string) =>
  url.replace(
    /^https:\/\/([\w.-]+\.example(?:\/[^?#]*)?).*$/,
    `${buildSettings.apiHost}/files/pages/$1.html`,
  );

// The page may share the app's address, and must not reach what the app has stored.
const RIGHTS = 'allow-scripts allow-forms allow-popups';

export const WebView = ({ url, title, style }: WebViewProps) => (
  <View style={style}>
    <iframe src={withStandIn(url)} title={title} sandbox={RIGHTS} style={{ flex: 1, border: 0 }} />
  </View>
);
