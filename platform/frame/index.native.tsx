import type { ReactNode } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import type { FrameSize, MeasureInFrame } from './types';

export function getFrameSize(): FrameSize {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}

/** The same object until the size changes: effects depend on it. */
export const useFrameSize: () => FrameSize = useWindowDimensions;

export const measureInFrame: MeasureInFrame = (view, onMeasured) => view.measureInWindow(onMeasured);

/** A phone's window is the frame. */
export const AppFrame = ({ children }: { children: ReactNode }) => children;
