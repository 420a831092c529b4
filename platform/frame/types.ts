/*
 * Describes the frame's size and how a view is measured within it.
 */
import type { View } from 'react-native';

export interface FrameSize {
  width: number;
  height: number;
}

export type MeasureInFrame = (
  view: Pick<View, 'measureInWindow'>,
  onMeasured: (x: number, y: number, width: number, height: number) => void,
) => void;
