import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { inSpareTime } from '../spareTime';
import { toElement } from '../toElement';
import { LEAVING_TIME, SPRING_CURVE, SPRING_TIME } from './spring';
import type { GlidingView as Gliding, IsPutAway, SlidingView as Sliding } from './types';

/** For a view that is moved at every frame: it is painted once, and only put elsewhere. */
export const movedOften = { willChange: 'transform, opacity' } as object as ViewStyle;

/** For a view that fills its parent: when something changes in it, the views around it are not laid out again. */
export const laidOutAlone = { ...StyleSheet.absoluteFill, contain: 'size layout' } as object as ViewStyle;

/**
 * For content of a few screens' length. A browser paints only what is near its window, and paints again in mid-scroll,
 * unless a perspective keeps it from telling what is near.
 */
export const paintedWhole = { perspective: '1px' } as object as ViewStyle;

// The browser plays these by itself, beside the app's scripts.

const SPRING_EASING = `cubic-bezier(${SPRING_CURVE.join()})`;

/** Springs into its place from a distance. */
const spring = (element: HTMLElement, distance: number): Animation | undefined =>
  element.animate?.([{ transform: `translateX(${distance}px)` }, { transform: 'none' }], {
    duration: SPRING_TIME,
    easing: SPRING_EASING,
  });

/** Where the layout puts an element, whatever moves it at the moment. */
function getLeft(element: HTMLElement): number {
  const parent = element.offsetParent as HTMLElement | null;
  return element.offsetLeft + (parent ? getLeft(parent) : 0);
}

/** A browser takes such a screen out of its layout: whatever is measured there is 0. */
export const isPutAway: IsPutAway = (view) => toElement(view).checkVisibility?.() === false;

export const GlidingView: Gliding = (props) => {
  const view = useRef<View>(null);
  const left = useRef<number>(undefined);
  const glide = useRef({ distance: 0, animation: undefined as Animation | undefined });

  useLayoutEffect(() => {
    if (isPutAway(view.current)) {
      left.current = undefined;
      return;
    }
    const element = toElement(view.current);
    const next = getLeft(element);
    const moved = (left.current ?? next) - next;
    left.current = next;
    if (moved === 0) return;
    // A glide that is not over yet goes on from where it is.
    const { distance, animation } = glide.current;
    const covered = animation?.effect?.getComputedTiming().progress ?? 1;
    animation?.cancel();
    const rest = moved + distance * (1 - covered);
    glide.current = { distance: rest, animation: spring(element, rest) };
  });

  return <View {...props} ref={view} />;
};

/** Milliseconds that outlast a scroll. */
const LINGERING = 10_000;

/** At an animation's end the browser sorts the page into layers anew: this one lingers until there is spare time. */
function slide(element: HTMLElement, [from, to]: [number, number], duration: number, easing: string) {
  // The depth of a point stays at rest: the browser would also sort anew for a transform that comes to nothing.
  const at = (y: number) => ({ transform: `translate3d(0, ${y}px, 1px)` });
  const animation = element.animate?.(
    [{ ...at(from), easing }, { ...at(to), offset: duration / LINGERING }, at(to)],
    { duration: LINGERING, fill: to ? 'forwards' : 'none' },
  );
  setTimeout(() => inSpareTime(() => animation?.finish()), duration);
}

export const SlidingView: Sliding = ({ from = 0, to = 0, ...props }) => {
  const view = useRef<View>(null);
  const way = useRef({ from, to });

  useLayoutEffect(() => {
    const element = toElement(view.current);
    if (way.current.from) slide(element, [way.current.from, 0], SPRING_TIME, SPRING_EASING);
    if (way.current.to) slide(element, [0, way.current.to], LEAVING_TIME, 'ease');
  }, []);

  return <View {...props} ref={view} />;
};
