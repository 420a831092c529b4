import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { RIGHTS, withStandIn } from './standIn';
import type { MessagingWebViewProps } from './types';

export function MessagingWebView({ url, origin, title, style, onMessage, ref }: MessagingWebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const address = withStandIn(url);
  // A stand-in may lie at the app's own address, so it runs without an origin, and is known by its frame alone.
  const isStandIn = address !== url;

  useImperativeHandle(ref, () => ({
    // A frame without an origin matches no target origin, so only '*' reaches it.
    post: (message) => frame.current?.contentWindow?.postMessage(message, isStandIn ? '*' : origin),
  }));

  useEffect(() => {
    const listen = (event: MessageEvent) => {
      const isFromPage =
        event.source === frame.current?.contentWindow && (isStandIn || event.origin === origin);
      // Turned into JSON because onMessage takes text, as it gets from the phone's web view.
      if (isFromPage) onMessage(JSON.stringify(event.data));
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [isStandIn, onMessage, origin]);

  return (
    <View style={style}>
      <iframe
        ref={frame}
        src={address}
        title={title}
        sandbox={isStandIn ? RIGHTS : `${RIGHTS} allow-same-origin`}
        style={{ flex: 1, border: 0 }}
      />
    </View>
  );
}
