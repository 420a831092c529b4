/*
 * Mounts one popup presenter for each term whose ref the caller passes, and leaves opening to the
 * holder of that ref. The prop names are the keys of one table, which also picks the body to show.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { AutoUnstake } from './AutoUnstake';
import { Claimable } from './Claimable';
import { GasFee } from './GasFee';
import { GrowInfo } from './GrowInfo';
import { UnstakeFee } from './UnstakeFee';

/**
 * A new entry is at once a valid prop of `Popups`, since `Name` is derived from these keys.
 */
const bodies = {
  claimable: Claimable,
  autoUnstake: AutoUnstake,
  gasFee: GasFee,
  unstakeFee: UnstakeFee,
  growInfo: GrowInfo,
};
type Name = keyof typeof bodies;

/** The explanations of Grow's terms. A screen gets those for which it gives a handle. */
export const Popups = (handles: Partial<Record<Name, Ref<PopupHandle>>>) => (
  <View>
    {(Object.keys(bodies) as Name[]).map(
      (name) =>
        handles[name] && (
          <PopupPresenter
            key={name}
            ref={handles[name]}
            component={bodies[name]}
            swipeToClose
            tapBackgroundToClose
          />
        ),
    )}
  </View>
);
