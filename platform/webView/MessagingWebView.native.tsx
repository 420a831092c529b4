/*
 * Shows a page in the phone's web view and talks with it through scripts. One is injected into the
 * page and hands over what the origin's pages post; each call of post injects another that posts
 * to the page's window.
 */
import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { mustOpenHere, openHere } from './openHere';
import { forwardMessages, isOfOrigin, postMessage } from './pageScripts';
import type { MessagingWebViewProps } from './types';

export function MessagingWebView({ url, origin, title, style, onMessage, ref }: MessagingWebViewProps) {
  const view = useRef<WebView>(null);

  useImperativeHandle(ref, () => ({
    post: (message) => view.current?.injectJavaScript(postMessage(message, origin)),
  }));

  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      accessibilityLabel={title}
      containerStyle={style}
      javaScriptEnabled
      domStorageEnabled
      cacheEnabled={false}
      originWhitelist={['*']}
      bounces={false}
      overScrollMode="never"
      hideKeyboardAccessoryView
      injectedJavaScript={forwardMessages(origin)}
      onMessage={({ nativeEvent }) => {
        // A page can also call ReactNativeWebView.postMessage itself, past the check in the
        // injected script, so the address it comes from is compared here too.
        if (isOfOrigin(nativeEvent.url, origin)) onMessage(nativeEvent.data);
      }}
      onOpenWindow={mustOpenHere ? (event) => openHere(view.current, event) : undefined}
    />
  );
}
