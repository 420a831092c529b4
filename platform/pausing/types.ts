import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** Saves the work of a view's endless animation while nobody can see it, without a new drawing. */
export type UsePauseWhile = (
  view: RefObject<View | null>,
  isCovered?: Readonly<SharedValue<boolean>>,
) => void;
