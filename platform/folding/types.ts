import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { Pose } from '../pose';

interface FoldingViewProps extends ViewProps {
  /** From 0, folded, to 1, open. */
  openness: Readonly<SharedValue<number>>;
  folded?: Pose;
  open?: Pose;
}

/** Stands between its two poses as the value says. */
export type FoldingView = ComponentType<FoldingViewProps>;

interface DragAreaProps extends ViewProps {
  /** Worklets with a lasting identity. The distance is in points down from where the drag began. */
  onMove: (distance: number) => void;
  onEnd: () => void;
}

/** Follows drags up and down. A drag presses nothing that is in it. */
export type DragArea = ComponentType<DragAreaProps>;
