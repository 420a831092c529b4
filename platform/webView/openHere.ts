import type { WebView } from 'react-native-webview';
import type { WebViewOpenWindowEvent } from 'react-native-webview/lib/WebViewTypes';
import { OS } from '../os';
import { goTo } from './ShownPage';

/** An iPhone leads on by itself, with all that a form sends: a listener would leave it only the address. */
export const mustOpenHere = OS === 'android';

/** What a page opens in a new window leads on in the same view: a phone shows no other. */
export function openHere(view: WebView | null, { nativeEvent }: WebViewOpenWindowEvent): void {
  const script = goTo(nativeEvent.targetUrl);
  if (script) view?.injectJavaScript(script);
}
