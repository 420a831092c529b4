/**
 * Stands in the browser for the sheets' own module (metro.config.js), which keeps a dragged sheet between two positions. One
 * that is let go exactly where it would be closed stays open there, unseen: the library finds that it has nowhere to go. A
 * finger doesn't get that far, but a mouse does, beyond the window's edge.
 */
export const clamp = (position: number, highest: number, lowest: number): number =>
  Math.max(highest, Math.min(position, lowest - 0.01));
