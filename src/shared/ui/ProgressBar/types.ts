/*
 * Holds the props, the kinds of look and icon, and the paints and glow that the progress bar's
 * parts share.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { Paint } from '../Painted';

/**
 * Members count from 0, so DEFAULT is falsy: compare with a member instead of testing for truth.
 */
export enum ProgressBarType {
  DEFAULT,
  GREEN,
  LIGHT,
  DARK,
  GOLD,
  PINK,
}

/**
 * These numbers also end up in the icon's test id, such as `rewardIcon-1` for LOCK, so a new order
 * changes the ids.
 */
export enum ProgressBarIconType {
  NONE,
  LOCK,
  UNLOCK,
  CHECK,
  CROWN,
}

export interface ProgressBarIconProps {
  type: ProgressBarIconType;
  bgColors: Paint;
  borderColors?: Paint;
  style?: StyleProp<ViewStyle>;
}

export interface ProgressBarProps {
  /** From 0 to 1. */
  value: number;
  type: ProgressBarType;
  trackColor?: string;
  icon?: ProgressBarIconProps;
  ignoreMargin?: boolean;
}

export const greenGradient: Paint = ['rgb(60, 214, 238)', '#44db5e'];
export const goldGradient: Paint = ['rgb(234, 211, 90)', 'rgb(222, 135, 56)'];
export const greenGlow: ViewStyle = { boxShadow: '0 1px 10px rgba(64, 217, 169, 0.7)' };
