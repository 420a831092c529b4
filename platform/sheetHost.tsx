import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { View as PlainView, StyleSheet, type ViewProps } from 'react-native';
import { clipped } from './clipping';
import { toElement } from './toElement';

/**
 * Stands in the browser for the view that holds a sheet (metro.config.js). Below its edge lies the sheet that is still on its
 * way. From a view that merely hides it, a browser scrolls there as soon as something in it gets the focus, and the sheet comes
 * to rest too high.
 */
export default function View({ style, ref, ...props }: ViewProps & { ref?: Ref<PlainView> }) {
  const view = useRef<PlainView>(null);
  useImperativeHandle(ref, () => view.current!);
  useEffect(() => holdDrags(toElement(view.current)), []);
  const isClosed = StyleSheet.flatten(style).overflow === 'hidden';
  return <PlainView {...props} ref={view} style={[style, isClosed && clipped]} />;
}

/**
 * Keeps from the browser the fingers that drag a sheet and scroll nothing in it. It would go on with an unseen fling of its own,
 * and spend the next tap on ending that.
 */
function holdDrags(sheet: HTMLElement): () => void {
  const listening = new AbortController();
  const hold = (event: TouchEvent) => event.cancelable && event.preventDefault();
  sheet.addEventListener(
    'touchstart',
    ({ target }) => {
      sheet.removeEventListener('touchmove', hold);
      if (!isInScroller(target as Element, sheet))
        sheet.addEventListener('touchmove', hold, { passive: false });
    },
    { passive: true, signal: listening.signal },
  );
  return () => listening.abort();
}

function isInScroller(element: Element | null, sheet: Element): boolean {
  if (!element || element === sheet) return false;
  const { overflowX, overflowY } = getComputedStyle(element);
  const canScroll =
    (/auto|scroll/.test(overflowY) && element.scrollHeight > element.clientHeight) ||
    (/auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth);
  return canScroll || isInScroller(element.parentElement, sheet);
}
