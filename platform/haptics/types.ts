/**
 * Names the kinds of feedback; each platform's table is keyed by them, so a new kind needs an
 * entry in both.
 */
export type HapticKind =
  | 'selection'
  | 'impactLight'
  | 'impactMedium'
  | 'impactHeavy'
  | 'soft'
  | 'rigid'
  | 'effectTick'
  | 'notificationSuccess'
  | 'notificationWarning'
  | 'notificationError';

/** Never fails towards the caller. */
export type TriggerHaptic = (kind: HapticKind) => void;
