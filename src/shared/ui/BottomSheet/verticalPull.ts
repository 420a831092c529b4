import type { BottomSheetProps } from '@gorhom/bottom-sheet';

/** Leaves moves to the side to what a sheet holds: a swipe control, a row of cards. */
export const verticalPull = {
  activeOffsetY: [-12, 12],
  failOffsetX: [-12, 12],
} satisfies Partial<BottomSheetProps>;
