import { useEffect, useEffectEvent } from 'react';
import { ignoreClickAfterDrag } from '../ignoreClickAfterDrag';
import { locales } from '../locales';
import type { ToListOffset, UseCarousel } from './types';

/** Until the mouse has gone this far it may still be a click. */
const SLOP = 6;
/** The share of an item by which a move must pass it to go on to the next. */
const TIPPING_POINT = 0.15;
/** Milliseconds without a scroll after which the list has come to rest. */
const RESTING_TIME = 90;

const props = { horizontal: true, showsHorizontalScrollIndicator: false };

/** Scroll views of a browser don't snap, don't tell when a drag ends, and can't be dragged with the mouse. */
export const useCarousel: UseCarousel = (list, { interval, onSwiped } = {}) => {
  const reportSwipe = useEffectEvent(() => onSwiped?.());

  useEffect(() => {
    const node = list.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node) return;
    const listening = new AbortController();
    const options = { signal: listening.signal, passive: true };
    /** Where the list stood when the user began to move it. */
    let from: number | undefined;
    let isHeld = false;
    let mouse: { x: number; scrollLeft: number; isDragging: boolean } | undefined;
    let finger: Touch | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const settle = () => {
      if (isHeld || from === undefined) return;
      const direction = Math.sign(node.scrollLeft - from);
      from = undefined;
      if (direction === 0) return;
      reportSwipe();
      if (!interval) return;
      const item = Math.round(node.scrollLeft / interval + direction * (0.5 - TIPPING_POINT));
      // The scroll view has put a `scrollTo` of its own on the node.
      node.scroll({ left: item * interval, behavior: 'smooth' });
    };
    const settleSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(settle, RESTING_TIME);
    };
    const hold = () => {
      from ??= node.scrollLeft;
      isHeld = true;
    };
    const release = () => {
      isHeld = false;
      settleSoon();
    };

    node.addEventListener('scroll', settleSoon, options);
    node.addEventListener(
      'touchstart',
      ({ touches }) => {
        finger = touches[0];
        hold();
      },
      options,
    );
    // Pages that can be swiped would follow a sideways move too, if they heard of it.
    node.addEventListener(
      'touchmove',
      (event) => {
        const now = event.touches[0];
        if (!finger || !now || node.scrollWidth <= node.clientWidth) return;
        if (Math.abs(now.clientX - finger.clientX) > Math.abs(now.clientY - finger.clientY))
          event.stopPropagation();
      },
      options,
    );
    window.addEventListener('mousemove', (event) => mouse?.isDragging && event.stopPropagation(), {
      ...options,
      capture: true,
    });
    node.addEventListener('touchend', release, options);
    node.addEventListener('touchcancel', release, options);
    node.addEventListener(
      'wheel',
      ({ deltaX, deltaY, shiftKey }) => {
        // The list may have moved by the time a passive listener hears of it.
        if (shiftKey || Math.abs(deltaX) > Math.abs(deltaY)) from ??= node.scrollLeft - (deltaX || deltaY);
        settleSoon();
      },
      options,
    );
    node.addEventListener('dragstart', (event) => event.preventDefault(), { signal: listening.signal });
    node.addEventListener(
      'pointerdown',
      ({ pointerType, button, clientX }) => {
        if (pointerType === 'mouse' && button === 0 && node.scrollWidth > node.clientWidth)
          mouse = { x: clientX, scrollLeft: node.scrollLeft, isDragging: false };
      },
      options,
    );
    window.addEventListener(
      'pointermove',
      ({ clientX }) => {
        if (!mouse || (!mouse.isDragging && Math.abs(clientX - mouse.x) < SLOP)) return;
        mouse.isDragging = true;
        hold();
        getSelection()?.removeAllRanges();
        node.scrollLeft = mouse.scrollLeft - (clientX - mouse.x);
      },
      options,
    );
    window.addEventListener(
      'pointerup',
      () => {
        if (mouse?.isDragging) {
          ignoreClickAfterDrag();
          isHeld = false;
          settle();
        }
        mouse = undefined;
      },
      options,
    );

    return () => {
      listening.abort();
      clearTimeout(timer);
    };
  }, [list, interval]);

  return props;
};

/** From right to left, browsers count backwards. */
export const toListOffset: ToListOffset = (distance) => (locales.isRTL() ? -distance : distance);
