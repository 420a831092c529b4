import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { buildSettings } from 'platform/buildSettings';
import { MessagingWebView } from 'platform/webView/MessagingWebView';
import type { MessagingWebViewHandle } from 'platform/webView/types';
import { getNetworkString } from 'src/shared/chain/network';
import { useAppSelector } from 'src/shared/store/hooks';
import { Body } from './Body';
import { getExtra, getSourceUri, readMessage, type WidgetMessage, type WidgetOptions } from './widget';

export interface WertViewHandle {
  /** The view is empty until it has them. */
  setOptions(options: WidgetOptions): void;
}

interface Props {
  /** Names the page for those who cannot see it. */
  title: string;
  onMessage: (message: WidgetMessage) => void;
  ref: Ref<WertViewHandle>;
}

/** The page on which the user pays by card. */
export function WertView({ title, onMessage, ref }: Props) {
  const page = useRef<MessagingWebViewHandle>(null);
  const [options, setOptions] = useState<WidgetOptions>();
  useImperativeHandle(ref, () => ({ setOptions }), []);

  const network = useAppSelector(getNetworkString);
  const origin = options?.origin ?? buildSettings.wertOrigins[network];
  const url = getSourceUri(origin, options);
  const extra = getExtra(options?.extra);
  if (!url || !extra) return null;

  const receive = (text: string) => {
    const message = readMessage(text);
    if (!message) return;
    if (message.type === 'loaded') {
      page.current?.post({ data: { redirectAllowed: false }, type: 'allow-redirect' });
      page.current?.post({ data: extra, type: 'extra' });
    }
    onMessage(message);
  };

  return (
    <Body>
      <MessagingWebView ref={page} {...{ url, origin, title }} onMessage={receive} style={styles.page} />
    </Body>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
