import { useBottomSheet, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref, type RefObject } from 'react';
import { View as PlainView, StyleSheet, type ViewProps } from 'react-native';
import { clipped } from './clipping';
import { ignoreClickAfterDrag } from './ignoreClickAfterDrag';
import { toElement } from './toElement';

/**
 * Stands in the browser for the view that holds a sheet (metro.config.js). Below its edge lies the sheet that is still on its
 * way. From a view that merely hides it, a browser scrolls there as soon as something in it gets the focus, and the sheet comes
 * to rest too high.
 */
export default function View({ style, ref, children, ...props }: ViewProps & { ref?: Ref<PlainView> }) {
  const view = useRef<PlainView>(null);
  useImperativeHandle(ref, () => view.current!);
  useEffect(() => holdDrags(toElement(view.current)), []);
  const isClosed = StyleSheet.flatten(style).overflow === 'hidden';
  return (
    <PlainView {...props} ref={view} style={[style, isClosed && clipped]}>
      {children}
      {/* The library also measures the screen with such a view, without a sheet. */}
      {children !== undefined && <Mouse host={view} />}
    </PlainView>
  );
}

/** Has the mouse do to a sheet what a finger does. */
function Mouse({ host }: { host: RefObject<PlainView | null> }) {
  const { animatedIndex, expand } = useBottomSheet();
  const { animatedDetentsState } = useBottomSheetInternal();

  /** Below its upper stop a sheet's list ends under the screen's edge: it scrolls only once the sheet is up. */
  const onWheel = useEffectEvent((event: WheelEvent) => {
    const { detents = [] } = animatedDetentsState.get();
    const index = animatedIndex.get();
    if (event.deltaY <= 0 || index < 0 || index >= detents.length - 1) return;
    event.preventDefault();
    expand();
  });

  useEffect(() => {
    const listening = new AbortController();
    const element = toElement(host.current);
    element.addEventListener('wheel', (event) => onWheel(event), {
      passive: false,
      signal: listening.signal,
    });
    ignorePressesOfDrags(element, listening.signal);
    return () => listening.abort();
  }, [host]);
  return null;
}

/** From here on a press is a drag. */
const SLOP = 10;

/**
 * A browser takes a drag for a press: a mouse's always, a finger's if it was short. Here a mouse's never counts, and a
 * finger's only where the sheet has stayed: the hand may have trembled.
 */
function ignorePressesOfDrags(host: HTMLElement, signal: AbortSignal): void {
  const options = { capture: true, signal };
  const getTop = () => host.firstElementChild!.getBoundingClientRect().top;
  let start = { pointer: 0, sheet: 0 };
  host.addEventListener('pointerdown', ({ y }) => (start = { pointer: y, sheet: getTop() }), options);
  host.addEventListener(
    'pointerup',
    ({ y, pointerType }) => {
      if (Math.abs(y - start.pointer) <= SLOP) return;
      if (pointerType === 'mouse' || Math.abs(getTop() - start.sheet) > 1) ignoreClickAfterDrag();
    },
    options,
  );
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
