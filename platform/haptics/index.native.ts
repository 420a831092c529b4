/*
 * Plays each kind of feedback through Expo's haptics. The table is typed by kind, so a kind
 * without a player fails the type check.
 */
import * as Haptics from 'expo-haptics';
import type { HapticKind, TriggerHaptic } from './types';

const players: Record<HapticKind, () => Promise<void>> = {
  selection: Haptics.selectionAsync,
  impactLight: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  impactMedium: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium),
  impactHeavy: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Heavy),
  soft: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Soft),
  rigid: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Rigid),
  effectTick: Haptics.selectionAsync,
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  notificationWarning: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Warning),
  notificationError: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
};

/**
 * Returns without waiting for the feedback. A rejected call is swallowed here, as no caller holds
 * the promise and it would otherwise surface as an unhandled rejection.
 */
export const triggerHaptic: TriggerHaptic = (kind) => {
  players[kind]().catch(() => undefined);
};
