import type { ComponentType } from 'react';

export interface Column {
  /** The strip that its shape keeps within, and that no other shape enters. */
  left: number;
  width: number;
  /** At the bottom and at the top of the gradient, as "#rrggbb" or "#rrggbbaa". */
  colors: readonly [string, string];
  /** A worklet: the shape at a time, as the data of a path. */
  getOutline: (time: number) => string;
}

interface Props {
  width: number;
  height: number;
  columns: Column[];
  /** Where the gradients begin and end, in points from the top. They stay there while the shapes move. */
  gradient: { bottom: number; top: number };
  /** The clock runs from the one to the other in real time, and again whenever they change. In milliseconds. */
  start: number;
  end: number;
  testID?: string;
}

/** Filled shapes side by side, whose outlines change for a while. */
export type MovingColumns = ComponentType<Props>;
