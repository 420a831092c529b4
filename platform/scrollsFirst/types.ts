import type { ComponentType, ReactElement } from 'react';
import type { PanGesture } from 'react-native-gesture-handler';

interface ScrollsFirstProps {
  /** What moves the views around the scroll view. */
  drag: PanGesture | undefined;
  /** Whether there is anything to scroll. Otherwise the drag has all fingers. */
  isScrollable: boolean;
  /** The scroll view. */
  children: ReactElement;
}

/** Lets a finger scroll a view that lies in something that can be dragged. */
export type ScrollsFirst = ComponentType<ScrollsFirstProps>;
