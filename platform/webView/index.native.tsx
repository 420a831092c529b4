/*
 * Shows a page in the phone's web view. Where the app must handle new windows itself, mail and
 * telephone links go to the phone's system and all others to openHere.
 */
import { useRef } from 'react';
import { Linking } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';
import type { WebViewOpenWindowEvent } from 'react-native-webview/lib/WebViewTypes';
import { mustOpenHere, openHere } from './openHere';
import type { WebViewProps } from './types';

/**
 * Schemes ignore case, so `TEL:+100` counts too.
 */
const isContact = (url: string) => /^(mailto|tel):/i.test(url);

export function WebView({ url, title, style }: WebViewProps) {
  const view = useRef<PhoneWebView>(null);

  const openWindow = (event: WebViewOpenWindowEvent) => {
    const { targetUrl } = event.nativeEvent;
    // A phone without a mail app refuses.
    if (isContact(targetUrl)) Linking.openURL(targetUrl).catch(() => undefined);
    else openHere(view.current, event);
  };

  return (
    <PhoneWebView
      ref={view}
      source={{ uri: url }}
      accessibilityLabel={title}
      containerStyle={style}
      onOpenWindow={mustOpenHere ? openWindow : undefined}
    />
  );
}
