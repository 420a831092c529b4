import type { ResizeMode as Mode } from 'platform/picture/types';

export const ResizeMode = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'stretch',
  center: 'center',
} as const satisfies Record<Mode, Mode>;
