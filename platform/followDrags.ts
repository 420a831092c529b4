// Serves the browser sides of modules: the gesture library and the responder system cost half a frame for each move.
import { ignoreClickAfterDrag } from './ignoreClickAfterDrag';
import { getSpeed } from './speed';

/** The direction in which a pointer first goes this far decides whose drag it is. */
const SLOP = 10;
/** Milliseconds of silence after which the fingers have left a trackpad. */
const WHEEL_PAUSE = 80;

/** Distances are points to the right or down; speeds are points a second. */
export interface Drag {
  move(distance: number): void;
  end(speed: number): void;
}

interface Options {
  axis: 'x' | 'y';
  /** Leaves fingers to the browser's scrolling. */
  mouseOnly?: boolean;
  signal: AbortSignal;
}

/** Calls `begin` for each drag along the axis. From then on no other view hears of the pointer's moves. */
export function followDrags(element: HTMLElement, options: Options, begin: () => Drag): void {
  const onDown = (down: PointerEvent) => {
    if (!down.isPrimary || down.button !== 0) return;
    if (!options.mouseOnly || down.pointerType === 'mouse') followPointer(down, options, begin);
  };
  element.addEventListener('pointerdown', onDown, { signal: options.signal });
}

function followPointer(down: PointerEvent, { axis, signal }: Options, begin: () => Drag): void {
  const across = axis === 'x' ? 'y' : 'x';
  const listening = new AbortController();
  const options = { capture: true, passive: true, signal: listening.signal };
  const trail = [down];
  let drag: Drag | undefined;
  let start = 0;
  const stop = () => listening.abort();
  const keepFromOthers = (event: Event) => {
    event.stopPropagation();
    // Otherwise the browser would go on with an unseen fling of its own, and spend the next tap on ending that.
    if (event.cancelable) event.preventDefault();
  };

  const onMove = (event: PointerEvent) => {
    if (event.pointerId !== down.pointerId) return;
    // A context menu swallows the release.
    if (event.buttons === 0) return onEnd(event);
    trail.push(event);
    if (!drag) {
      const [along, aside] = [event[axis] - down[axis], event[across] - down[across]];
      if (Math.max(Math.abs(along), Math.abs(aside)) < SLOP) return;
      if (Math.abs(aside) > Math.abs(along)) return stop();
      start = down[axis] + Math.sign(along) * SLOP;
      drag = begin();
      for (const type of ['touchmove', 'mousemove'])
        window.addEventListener(type, keepFromOthers, { ...options, passive: false });
    }
    event.stopPropagation();
    drag.move(event[axis] - start);
  };
  const onEnd = (event: PointerEvent) => {
    if (event.pointerId !== down.pointerId) return;
    stop();
    if (!drag) return;
    ignoreClickAfterDrag();
    drag.end(event.type === 'pointerup' ? getSpeed(trail, event, axis) : 0);
  };

  window.addEventListener('pointermove', onMove, options);
  window.addEventListener('pointerup', onEnd, options);
  window.addEventListener('pointercancel', onEnd, options);
  signal.addEventListener('abort', stop, options);
}

/** Calls `begin` for each sideways swipe of two fingers on a trackpad. It ends with its mean speed. */
export function followSwipes(element: HTMLElement, signal: AbortSignal, begin: () => Drag): void {
  let swipe: { drag: Drag; distance: number; since: number } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = () => {
    swipe?.drag.end((swipe.distance / (performance.now() - swipe.since)) * 1000);
    swipe = undefined;
  };
  const onWheel = ({ deltaX, deltaY }: WheelEvent) => {
    if (!swipe && Math.abs(deltaX) <= Math.abs(deltaY)) return;
    swipe ??= { drag: begin(), distance: 0, since: performance.now() };
    swipe.distance -= deltaX;
    swipe.drag.move(swipe.distance);
    clearTimeout(timer);
    timer = setTimeout(end, WHEEL_PAUSE);
  };
  element.addEventListener('wheel', onWheel, { signal, passive: true });
  signal.addEventListener('abort', () => clearTimeout(timer));
}
