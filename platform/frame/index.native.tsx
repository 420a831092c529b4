import type { ReactNode } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import type { FrameSize, MeasureInFrame } from './types';

export function getFrameSize(): FrameSize {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}

export function useFrameSize(): FrameSize {
  const { width, height } = useWindowDimensions();
  return { width, height };
}

export const measureInFrame: MeasureInFrame = (view, onMeasured) => view.measureInWindow(onMeasured);

/** A phone's window is the frame. */
export const AppFrame = ({ children }: { children: ReactNode }) => children;
