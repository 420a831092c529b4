import { useRef } from 'react';
import { WebView as PhoneWebView } from 'react-native-webview';
import { mustOpenHere, openHere } from './openHere';
import type { WebViewProps } from './types';

export function WebView({ url, title, style }: WebViewProps) {
  const view = useRef<PhoneWebView>(null);
  return (
    <PhoneWebView
      ref={view}
      source={{ uri: url }}
      accessibilityLabel={title}
      containerStyle={style}
      onOpenWindow={mustOpenHere ? (event) => openHere(view.current, event) : undefined}
    />
  );
}
