import { followDrags, type Drag } from '../followDrags';
import { COASTING } from '../paging/feel';
import { takeScrolls } from '../takeScrolls';
import type { TwoStopSheetHandle } from './types';

/** Heights are told in whole points, so a stop may lie this near to where they put it. */
const ROUNDING = 2;

/** Milliseconds without a scroll after which the sheet has come to rest. */
const RESTING_TIME = 50;

/** `track` scrolls from the sheet's resting place to its top; `list` scrolls the content. */
type SheetElements = Record<'track' | 'list', HTMLElement>;

/** Adds what a browser lacks: the content is locked until the sheet is up, and the mouse drags both. */
export function operateSheet({ track, list }: SheetElements, signal: AbortSignal): TwoStopSheetHandle {
  const options = { signal, passive: true };
  let isHeld = false;
  let hasMoved = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const getTop = () => track.scrollHeight - track.clientHeight;
  const snapAgain = () => (track.style.scrollSnapType = '');

  function onScroll() {
    hasMoved = true;
    clearTimeout(timer);
    timer = setTimeout(onRest, RESTING_TIME);
  }

  /** To lock or free the content has the page sorted into layers anew, for which a moving sheet has no time. */
  function onRest() {
    if (isHeld) return;
    const isUp = track.scrollTop > getTop() - ROUNDING;
    list.style.overflowY = isUp && list.scrollHeight > list.clientHeight ? 'auto' : '';
    if (isUp || track.scrollTop < ROUNDING) snapAgain();
  }

  function letGo() {
    isHeld = false;
    if (hasMoved) onScroll();
  }

  function grab(): Drag {
    const top = getTop();
    const start = track.scrollTop + list.scrollTop;
    isHeld = hasMoved = true;
    // Otherwise the browser would jump to a stop at each move.
    track.style.scrollSnapType = 'none';
    return {
      move(distance) {
        track.scrollTop = start - distance;
        list.scrollTop = start - distance - top;
      },
      end(speed) {
        const coasting = -speed * COASTING;
        if (list.scrollTop > 0) list.scrollBy({ top: coasting, behavior: 'smooth' });
        else track.scroll({ top: track.scrollTop + coasting > top / 2 ? top : 0, behavior: 'smooth' });
        letGo();
      },
    };
  }

  takeScrolls(track, signal, onScroll);
  // These take over from a sheet that the mouse has let go.
  track.addEventListener('wheel', snapAgain, options);
  track.addEventListener('touchstart', snapAgain, options);
  track.addEventListener('touchstart', () => (isHeld = true), options);
  // The content may have grown since the sheet came up.
  track.addEventListener('wheel', onScroll, options);
  track.addEventListener('touchend', letGo, options);
  track.addEventListener('touchcancel', letGo, options);
  followDrags(list, { axis: 'y', mouseOnly: true, signal }, grab);
  // What the keyboard has reached may lie under the tab bar.
  list.addEventListener(
    'focusin',
    ({ target }) => {
      if ((target as Element).matches(':focus-visible')) track.scroll({ top: getTop(), behavior: 'smooth' });
    },
    options,
  );

  return {
    reset() {
      if (!hasMoved) return;
      hasMoved = false;
      list.scrollTop = track.scrollTop = 0;
    },
  };
}
