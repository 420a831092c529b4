// A reel is an endless row of numbered slots, which a finger turns one at a time. Its position counts the slots, with
// fractions while it moves. Each side has its own `Reel`, which is only handed on.
import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import type { Pose } from '../pose';

/**
 * How a view stands whose slot lies so far ahead of the position, from -2 to 2. A worklet with a lasting identity,
 * and a straight line between whole numbers. A `zIndex` counts among the children of a `stacking` view.
 */
export type GetPose = (offset: number) => Pose & { zIndex?: number };

/** `interval` is the way of the finger from one slot to the next. */
export type UseReel<Reel> = (interval: number) => Reel;

/** Follows the position in whole slots. `pick` is a worklet with a lasting identity. */
export type UseSlot<Reel> = (reel: Reel, pick: (position: number, slot: number) => number) => number;

interface TurningProps<Reel> extends ViewProps {
  reel: Reel;
  enabled: boolean;
}

/** Where sideways drags turn the reel. */
export type ReelArea<Reel> = ComponentType<TurningProps<Reel>>;

/** For the view that shows the position: screen readers and arrow keys turn the reel there. */
export type ReelControl<Reel> = ComponentType<TurningProps<Reel>>;

/** Stands as its slot's distance from the position says. While it is `aria-hidden`, the keyboard passes it by too. */
export type ReelItem<Reel> = ComponentType<ViewProps & { reel: Reel; slot: number; getPose: GetPose }>;
