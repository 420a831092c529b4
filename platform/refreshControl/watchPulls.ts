import { ignoreClickAfterDrag } from '../ignoreClickAfterDrag';
import { createSpareTask } from '../spareTime/createSpareTask';

/** A finger that has moved less may still mean a tap. */
const SLOP = 8;

interface Handlers {
  onPull: (distance: number) => void;
  /** Gets 0 when the pull was called off. */
  onRelease: (distance: number) => void;
}

/** Follows a finger or the mouse that pulls down within an element while nothing under it is scrolled. */
export function watchPulls(element: HTMLElement, { onPull, onRelease }: Handlers): () => void {
  let start: { x: number; y: number } | undefined;
  let distance: number | undefined;

  const isAtTop = (view: Element | null): boolean =>
    !view || view === element || (view.scrollTop <= 0 && isAtTop(view.parentElement));

  const press = (event: Event, { clientX: x, clientY: y }: MouseEvent | Touch) => {
    const target = event.target as Element;
    if (distance === undefined)
      start = isAtTop(target) && !target.closest('input, textarea') ? { x, y } : undefined;
  };

  const move = (event: Event, { clientX, clientY }: MouseEvent | Touch) => {
    if (!start) return;
    const [across, down] = [Math.abs(clientX - start.x), clientY - start.y];
    const isDownwards = down > across;
    if (distance === undefined && !isDownwards) {
      if (Math.hypot(across, down) > SLOP) start = undefined;
      return;
    }
    // Otherwise the browser would take the finger for a pull of its own.
    if (event.cancelable) event.preventDefault();
    if (distance === undefined && down <= SLOP) return;
    distance = Math.max(0, down - SLOP);
    getSelection()?.removeAllRanges();
    onPull(distance);
  };

  const release = ({ type }: Event) => {
    if (distance !== undefined) {
      ignoreClickAfterDrag();
      onRelease(type === 'touchcancel' ? 0 : distance);
    }
    start = distance = undefined;
  };

  const watch = new AbortController();
  const options = { signal: watch.signal, capture: true };
  const view = element.firstElementChild!;
  const moveFinger = (event: TouchEvent) => move(event, event.touches[0]!);
  // Because of this listener the browser asks the scripts' thread before it scrolls. So it is there only at the top.
  let isListening = false;
  const listen = () => {
    if (!isListening) element.addEventListener('touchmove', moveFinger, { ...options, passive: false });
    isListening = true;
  };
  // This waits for a rest, as the browser then paints all anew.
  const listenNoMore = createSpareTask(() => {
    if (view.scrollTop <= 0) return;
    element.removeEventListener('touchmove', moveFinger, options);
    isListening = false;
  });
  const listenAtTop = () => {
    if (view.scrollTop <= 0) listen();
    else if (isListening) listenNoMore.plan();
  };
  listenAtTop();
  window.addEventListener('scroll', ({ target }) => target === view && listenAtTop(), options);
  element.addEventListener('touchstart', (event) => press(event, event.touches[0]!), {
    ...options,
    passive: true,
  });
  element.addEventListener('touchend', release, options);
  element.addEventListener('touchcancel', release, options);
  element.addEventListener('mousedown', (event) => event.button === 0 && press(event, event), options);
  element.addEventListener('dragstart', (event) => event.preventDefault(), options);
  window.addEventListener('mousemove', (event) => move(event, event), options);
  window.addEventListener('mouseup', release, options);
  return () => {
    watch.abort();
    listenNoMore.callOff();
  };
}
