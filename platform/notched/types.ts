import type { ReactNode } from 'react';

export interface NotchedProps {
  /** How wide the square is that holds the children, in points. */
  size: number;
  /** The circle that is cut out. */
  notch: { x: number; y: number; radius: number };
  children: ReactNode;
}
