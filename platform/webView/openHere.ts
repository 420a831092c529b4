import type { WebView } from 'react-native-webview';
import type { WebViewOpenWindowEvent } from 'react-native-webview/lib/WebViewTypes';
import { goTo } from './ShownPage';

/** What a page opens in a new window leads on in the same view: a phone shows no other. */
export function openHere(view: WebView | null, { nativeEvent }: WebViewOpenWindowEvent): void {
  const script = goTo(nativeEvent.targetUrl);
  if (script) view?.injectJavaScript(script);
}
