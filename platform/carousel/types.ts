import type { RefObject } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface CarouselOptions {
  /** The width of an item. The list comes to rest at its multiples; without it, anywhere. */
  interval?: number;
  /** The user has moved the list and let go of it. */
  onSwiped?: () => void;
}

/** Props for a horizontal list or scroll view, which also takes the ref. */
export type UseCarousel = (
  list: RefObject<{ getScrollableNode(): unknown } | null>,
  options?: CarouselOptions,
) => ScrollViewProps;

/** What `scrollToOffset` of a horizontal list takes to come this far from its start. */
export type ToListOffset = (distance: number) => number;
