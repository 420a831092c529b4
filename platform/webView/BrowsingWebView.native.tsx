import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView, type WebViewNavigation } from 'react-native-webview';
import { goTo, isBrowsing, ShownPage } from './ShownPage';
import type { BrowsingWebViewProps } from './types';

export function BrowsingWebView({ url, title, style, mayOpen, onPage, ref }: BrowsingWebViewProps) {
  const view = useRef<WebView>(null);
  const [page] = useState(() => new ShownPage(url));

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));

  const report = (state: Pick<WebViewNavigation, 'url' | 'loading' | 'canGoBack' | 'canGoForward'>) => {
    page.report(state);
    onPage({
      url: state.url,
      isLoading: state.loading,
      canGoBack: state.canGoBack,
      canGoForward: state.canGoForward,
    });
  };

  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      aria-label={title}
      containerStyle={style}
      style={styles.clear}
      overScrollMode="never"
      bounces={false}
      // The library would hand all that is not listed to the phone's system.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) =>
        // What a page holds in a frame doesn't speak for it.
        isBrowsing(request.url) && mayOpen(request.url, request.isTopFrame ? page.url : undefined)
      }
      onNavigationStateChange={report}
      onOpenWindow={({ nativeEvent }) => {
        const script = goTo(nativeEvent.targetUrl);
        if (script) view.current?.injectJavaScript(script);
      }}
    />
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
