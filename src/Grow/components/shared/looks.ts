import { StyleSheet } from 'react-native';
import { Colors, rem } from 'src/shared/design';

/** Lies from top to bottom behind the headers and the pages that invite to a first jar. */
export const PAGE_GRADIENT = [Colors.darkPurple, 'rgb(75, 45, 137)'] as const;

/** The ends of a gradient from corner to corner. */
export const falling = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };
export const rising = { start: { x: 0, y: 1 }, end: { x: 1, y: 0 } };

/** What has to do with idle jars is green. It begins in the top right corner. */
export const idleGradient = {
  colors: ['#0AA124', '#007013'],
  start: { x: 1, y: 0 },
  end: { x: 0, y: 1 },
} as const;
export const IDLE_BORDER = '#2d903e';

/** The ground of banners that call for attention, from left to right. */
export const YELLOW = ['#F7CF51', '#E5AA36'] as const;

export const looks = StyleSheet.create({
  dim: { color: Colors.white80 },
  dark: { color: Colors.darkPurple },
  centred: { textAlign: 'center' },
  centredDim: { textAlign: 'center', color: Colors.white80 },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  /** One thing at its start, one at its end. */
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rem(10) },
  divider: { width: 1, height: rem(24), backgroundColor: Colors.white10 },
});
