/*
 * Leaves snapping to the phone's own scroll view, so the list's ref goes unused; an interval of
 * zero means no snapping.
 */
import type { ToListOffset, UseCarousel } from './types';

export const useCarousel: UseCarousel = (_list, { interval, onSwiped } = {}) => ({
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  onScrollEndDrag: onSwiped,
  ...(interval ? { snapToInterval: interval, snapToAlignment: 'start', decelerationRate: 'fast' } : {}),
});

export const toListOffset: ToListOffset = (distance) => distance;
