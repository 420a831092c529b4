/*
 * Shows pages in the phone's web view, which keeps the history itself and is steered through the
 * ref. Starts and finishes of loads go to a ShownPage, which works out whose page is running, and
 * then on to onPage. Requests to navigate go through decide, which uses the same ShownPage to name
 * the page behind a refusal.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebViewNativeEvent } from 'react-native-webview/lib/WebViewTypes';
import { OS } from '../os';
import { openHere } from './openHere';
import { isBrowsing, ShownPage } from './ShownPage';
import type { BrowsingWebViewProps } from './types';

export function BrowsingWebView({
  url,
  title,
  style,
  mayOpen,
  onRefused,
  onPage,
  ref,
}: BrowsingWebViewProps) {
  const view = useRef<WebView>(null);
  // The state serves only to keep one tracker for the component's whole life. It changes in place,
  // without a render.
  const [page] = useState(() => new ShownPage(OS === 'android'));

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));

  const report = (step: 'start' | 'finish', { url: address, ...state }: WebViewNativeEvent) => {
    page[step](address);
    const { canGoBack, canGoForward } = state;
    // While pages of two hosts may be running, page.url is undefined. Then the event's own address
    // is told, marked as not sure.
    onPage({ url: page.url ?? address, isSure: page.url !== undefined, canGoBack, canGoForward });
  };

  const decide = (address: string, isFrame: boolean) => {
    // Other schemes are dropped without a word: neither mayOpen nor onRefused hears of them.
    if (!isBrowsing(address)) return false;
    const isAllowed = mayOpen(address);
    // What a page holds in a frame doesn't speak for it. Android doesn't tell the two apart.
    if (!isAllowed && !isFrame) {
      // The web view needs its answer now, so the refusal is returned at once and told later.
      // Nothing is told if the running page was uncertain, or if the candidate hosts changed
      // during the wait.
      void page.getAsking().then((asking) => asking !== undefined && onRefused(address, asking));
    }
    return isAllowed;
  };

  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      accessibilityLabel={title}
      containerStyle={style}
      style={styles.clear}
      overScrollMode="never"
      bounces={false}
      // The library would hand all that is not listed to the phone's system.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => decide(request.url, request.isTopFrame === false)}
      onLoadStart={({ nativeEvent }) => report('start', nativeEvent)}
      onLoad={({ nativeEvent }) => report('finish', nativeEvent)}
      onOpenWindow={(event) => openHere(view.current, event)}
    />
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
