import { createSpareTask } from '../spareTime/createSpareTask';
import { takeScrolls } from '../takeScrolls';
import type { RowWindow } from './rowWindow';
import { sortOne } from './sortOne';

/** A frame that took longer leaves no time for rows that can wait: they and their painting take the next one too. */
const LIGHT_FRAME_MS = 5;
/** So far may the list's height be off while its end is not drawn. Each row corrects it, which is not worth a layout. */
const LEEWAY = 300;

interface Parts {
  /** What scrolls. */
  view: HTMLElement;
  /** The parent of the slots. */
  box: HTMLElement;
  /** Each has no height and is shifted to its place. Its only child is the row. */
  slots: HTMLElement[];
  drawn: RowWindow;
  /** Gives the slots their rows, at once. */
  draw: (rows: number[]) => void;
}

/** Keeps the slots around the view, until it is stopped. */
export function followView({ view, box, slots, drawn, draw }: Parts) {
  const stopped = new AbortController();
  const placed = new WeakMap<HTMLElement, number>();
  let boxHeight = 0;
  let isPlanned = false;

  function plan() {
    if (!isPlanned) requestAnimationFrame((time) => setTimeout(step, 0, time));
    isPlanned = true;
  }

  /** Between two frames, layout included: the next one has only to paint. */
  function step(frameTime: number) {
    isPlanned = false;
    const { scrollTop: top, clientHeight: height } = view;
    if (stopped.signal.aborted || !height) return;
    if (top <= 0 && drawn.mendStart()) place();
    const before = drawn.rows;
    if (drawn.follow({ top, height }, performance.now() - frameTime < LIGHT_FRAME_MS)) plan();
    if (drawn.rows === before) return;

    draw(drawn.rows);
    slots.length = drawn.rows.length;
    drawn.rows.forEach((row, slot) => row !== before[slot] && measure(slot));
    place();
    sortingAtRest.plan();
  }

  function measure(slot: number) {
    const height = parseFloat(getComputedStyle(slots[slot]!.firstElementChild!).height);
    // Out of sight it has none.
    if (!Number.isNaN(height)) drawn.setHeight(slot, height);
  }

  function place() {
    const pixels = devicePixelRatio;
    drawn.getTops().forEach((exactTop, slot) => {
      const top = Math.round(exactTop * pixels) / pixels;
      const element = slots[slot]!;
      if (placed.get(element) !== top) element.style.transform = `translateY(${top}px)`;
      placed.set(element, top);
    });
    const height = drawn.getTop(drawn.count);
    if (Math.abs(height - boxHeight) <= (drawn.showsLastRow ? 0 : LEEWAY)) return;
    boxHeight = height;
    box.style.height = `${height}px`;
  }

  // Keys and screen readers go by the order of the elements. Moving one takes longer than its new row did.
  const sort = () =>
    sortOne(
      drawn.slotsInOrder.map((slot) => slots[slot]!),
      slots[drawn.slotInView],
    );
  const sortAll = (): boolean => sort() && sortAll();
  const sortingAtRest = createSpareTask(() => {
    if (sort()) sortingAtRest.plan();
  });

  // The rows themselves aren't watched: that would cost each new one a second look.
  const measureAll = () => {
    drawn.rows.forEach((_, slot) => measure(slot));
    place();
    plan();
  };
  const size = new ResizeObserver(measureAll);
  size.observe(view);

  /** Not before: setting the offset ends a glide. */
  function onScrollEnd() {
    const shift = drawn.mendStart();
    if (!shift) return;
    const { scrollTop } = view;
    place();
    if (scrollTop > 0) view.scrollTop = scrollTop + shift;
    plan();
  }

  const options = { passive: true, capture: true, signal: stopped.signal };
  takeScrolls(view, stopped.signal, plan);
  view.addEventListener('scrollend', onScrollEnd, options);
  view.addEventListener('keydown', sortAll, options);
  document.fonts.addEventListener('loadingdone', measureAll, options);

  return {
    /** Also for as many other rows. */
    setCount(count: number) {
      drawn.count = count;
      measureAll();
    },
    stop() {
      stopped.abort();
      size.disconnect();
      sortingAtRest.callOff();
    },
  };
}
