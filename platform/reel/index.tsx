/*
 * Builds the reel for the browser on createReel. Drags, swipes and arrow keys change the position
 * through holdAt and glideTo, and each ReelItem winds its own paused animation to match, without
 * React drawing anything. Only useSlot turns the position into state, and only when the picked
 * slot changes.
 */
import { useEffect, useLayoutEffect, useMemo, useRef, useState, type KeyboardEvent } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { followDrags, followSwipes, type Drag } from '../followDrags';
import { COASTING, PAGING_DIRECTION } from '../paging/feel';
import { toElement } from '../toElement';
import { createReel } from './createReel';
import { createWinder } from './createWinder';
import type * as Types from './types';

export type Reel = ReturnType<typeof createReel> & { interval: number };

/** Drawing a page takes a browser several frames, so it keeps all that a user is likely to have. */
export const MOST_PAGES = 9;

export const stacking = { transformStyle: 'preserve-3d' } as ViewStyle;

export const useReel: Types.UseReel<Reel> = (interval) => {
  const [reel] = useState(createReel);
  // The same object until the interval changes: ReelArea's effect depends on it, and would
  // otherwise drop its listeners in the middle of a drag.
  return useMemo(() => ({ ...reel, interval }), [reel, interval]);
};

export const useSlot: Types.UseSlot<Reel> = ({ watch }, pick) => {
  const [slot, setSlot] = useState(0);
  useEffect(() => {
    let last = 0;
    return watch((position) => {
      const next = pick(position, last);
      if (next !== last) setSlot((last = next));
    });
  }, [pick, watch]);
  return slot;
};

/** Catches the reel where it is. However far the drag goes, it ends at a neighbour of that slot. */
function grab({ getPosition, holdAt, glideTo, interval }: Reel): Drag {
  const start = getPosition();
  const slot = Math.round(start);
  // Caught at 4.3 the slot is 4, so any distance ends up within 3 to 5. With an interval of 300, a
  // distance of 150 counts for half of PAGING_DIRECTION.
  const moved = (from: number, distance: number) =>
    Math.max(slot - 1, Math.min(from - (PAGING_DIRECTION * distance) / interval, slot + 1));
  return {
    move: (distance) => holdAt(moved(start, distance)),
    // The speed becomes a further way from where the reel is now, held to the same limits, and
    // rounding then picks a whole slot.
    end: (speed) => glideTo(Math.round(moved(getPosition(), speed * COASTING))),
  };
}

export const ReelArea: Types.ReelArea<Reel> = ({ reel, enabled, style, ...props }) => {
  const view = useRef<View>(null);
  useEffect(() => {
    if (!enabled) return;
    const listening = new AbortController();
    const { signal } = listening;
    followDrags(toElement(view.current), { axis: 'x', signal }, () => grab(reel));
    followSwipes(toElement(view.current), signal, () => grab(reel));
    return () => {
      listening.abort();
      // A drag may have been cut off.
      reel.glideTo(Math.round(reel.getPosition()));
    };
  }, [enabled, reel]);
  return <View {...props} ref={view} style={[styles.area, style]} />;
};

const ARROWS: Record<string, number> = { ArrowLeft: -PAGING_DIRECTION, ArrowRight: PAGING_DIRECTION };

export const ReelControl: Types.ReelControl<Reel> = ({ reel, enabled, ...props }) => {
  const onKeyDown = ({ key }: KeyboardEvent) => {
    // Other keys find nothing in ARROWS. Counted from the nearest slot: pressed at 2.6, an arrow
    // starts from 3.
    if (ARROWS[key]) reel.glideTo(Math.round(reel.getPosition()) + ARROWS[key]);
  };
  const slider = { role: 'slider', tabIndex: 0, onKeyDown } as ViewProps;
  return <View {...props} {...(enabled && slider)} />;
};

/** To turn inert costs all within an element a new style and paint, so it waits until a key is pressed. */
function keepKeyboardOut(element: HTMLElement) {
  const shut = () => (element.inert = true);
  if (element.contains(document.activeElement)) shut();
  // In the capture phase this runs before the browser acts on the key, so a Tab already finds the
  // element inert.
  window.addEventListener('keydown', shut, true);
  return () => {
    window.removeEventListener('keydown', shut, true);
    element.inert = false;
  };
}

export const ReelItem: Types.ReelItem<Reel> = ({ reel: { watch }, slot, getPose, ...props }) => {
  const view = useRef<View>(null);
  const winder = useRef<ReturnType<typeof createWinder>>(undefined);
  // Has to stand before the effect that watches, as watch calls back at once and needs the winder
  // to be there.
  useLayoutEffect(() => {
    winder.current = createWinder(toElement(view.current), getPose);
    return winder.current.stop;
  }, [getPose]);
  // getPose is listed though the effect doesn't read it: a new one brings a new winder, which must
  // be wound to the current position without waiting for a movement.
  useLayoutEffect(() => watch((position) => winder.current?.wind(slot - position)), [getPose, slot, watch]);
  const isHidden = props['aria-hidden'];
  useEffect(() => (isHidden ? keepKeyboardOut(toElement(view.current)) : undefined), [isHidden]);
  return <View {...props} ref={view} />;
};

const styles = StyleSheet.create({ area: { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle });
