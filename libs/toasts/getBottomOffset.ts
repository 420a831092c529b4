import type { OS } from 'platform/os/types';

interface Surroundings {
  /** The window's height. */
  height: number;
  /** The safe area's bottom inset. */
  bottom: number;
  keyboardHeight: number;
  hostTop?: number;
}

/** How far bottom toasts stand above the window's lower edge. */
export function getBottomOffset(os: OS, { height, bottom, keyboardHeight, hostTop }: Surroundings) {
  // Outside iOS neither the window's height nor the keyboard's includes the bottom inset.
  const extra = os === 'ios' ? 0 : bottom;
  const hostOffset = height - (hostTop || height) + extra;
  return Math.max(hostOffset, keyboardHeight > 0 ? keyboardHeight + extra : bottom);
}
