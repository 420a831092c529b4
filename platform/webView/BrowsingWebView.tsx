/*
 * Shows pages in a sandboxed iframe and keeps a history of its own for them. New addresses come
 * from a changed `url` or from a page's message, and both go through open. The frame's source, the
 * two flags and what onPage hears all follow from the list and the place in it.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { isBrowsing } from './ShownPage';
import { RIGHTS, withStandIn } from './standIn';
import type { BrowsingWebViewProps } from './types';

interface History {
  pages: string[];
  at: number;
}

/**
 * A frame can't tell where its page leads. The sandbox's pages ask instead, by the message `{ open: address }`; any other
 * page is merely shown.
 */
export function BrowsingWebView({
  url,
  title,
  style,
  mayOpen,
  onRefused,
  onPage,
  ref,
}: BrowsingWebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [given, setGiven] = useState(url);
  const [{ pages, at }, setHistory] = useState<History>({ pages: [url], at: 0 });
  const page = pages[at]!;

  // Opening a page drops those that lay ahead: from [a, b, c] at 1, opening d gives [a, b, d] at
  // 2.
  const open = (next: string) =>
    setHistory((history) => ({
      pages: [...history.pages.slice(0, history.at + 1), next],
      at: history.at + 1,
    }));
  // React renders again at once when state is set during a render. Without setGiven the condition
  // would stay true and the renders would never end.
  if (given !== url) {
    setGiven(url);
    open(url);
  }

  const move = (by: number) =>
    setHistory((history) => {
      // Keeps the place within the list, so going back from the first page or forward from the
      // last changes nothing.
      const next = Math.min(Math.max(history.at + by, 0), history.pages.length - 1);
      return { ...history, at: next };
    });
  useImperativeHandle(ref, () => ({
    goBack: () => move(-1),
    goForward: () => move(1),
    reload() {
      // Setting the same source again makes the frame load anew, which no change of state would do
      // here.
      if (frame.current) frame.current.src = withStandIn(page);
    },
  }));

  const canGoBack = at > 0;
  const canGoForward = at < pages.length - 1;
  // As an effect event it calls the latest onPage, yet a new callback alone doesn't make the
  // effect run again.
  const tell = useEffectEvent(() => onPage({ url: page, isSure: true, canGoBack, canGoForward }));
  useEffect(() => tell(), [page, canGoBack, canGoForward]);

  const listen = useEffectEvent(({ source, data }: MessageEvent<{ open?: unknown } | null>) => {
    // Any window may post here, and the data may be anything, even null.
    if (source !== frame.current?.contentWindow || typeof data?.open !== 'string') return;
    const next = new URL(data.open, page).href;
    if (!isBrowsing(next)) return;
    if (mayOpen(next)) open(next);
    else onRefused(next, page);
  });
  useEffect(() => {
    const hear = (event: MessageEvent) => listen(event);
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  return (
    <View style={style}>
      <iframe
        ref={frame}
        src={withStandIn(page)}
        title={title}
        sandbox={RIGHTS}
        style={{ flex: 1, border: 0 }}
      />
    </View>
  );
}
