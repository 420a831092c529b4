import type { HapticKind, TriggerHaptic } from './types';

const milliseconds: Record<HapticKind, number | number[]> = {
  selection: 5,
  impactLight: 10,
  impactMedium: 15,
  impactHeavy: 25,
  soft: 8,
  rigid: 12,
  effectTick: 5,
  notificationSuccess: [15, 60, 15],
  notificationWarning: [20, 80, 20],
  notificationError: [25, 60, 25, 60, 25],
};

export const triggerHaptic: TriggerHaptic = (kind) => {
  // Browsers refuse to vibrate, with a warning, until the user has touched the page.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(milliseconds[kind]);
};
