import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { clamp } from 'react-native-reanimated';
import { followDrags } from '../followDrags';
import { toKeyframe, type Pose } from '../pose';
import { toElement } from '../toElement';
import type * as Types from './types';

/** The paused animation's milliseconds from folded to open. */
const WAY = 1000;
/** An animation that is wound to its very end counts as over: this one stays open for as long again. */
const toKeyframes = (folded: Pose, open: Pose) => [folded, open, open].map(toKeyframe);

/** The library numbers its own listeners upwards. */
let lastListener = 0;

/** Winds a paused animation: for a transform set by script the browser would sort the page into layers anew. */
export const FoldingView: Types.FoldingView = ({ openness, folded = {}, open = {}, ...props }) => {
  const view = useRef<View>(null);
  const poses = JSON.stringify(toKeyframes(folded, open));
  useLayoutEffect(() => {
    const animation = toElement(view.current).animate(JSON.parse(poses), 2 * WAY);
    const wind = (share: number) => (animation.currentTime = clamp(share, 0, 1) * WAY);
    animation.pause();
    wind(openness.get());
    const id = --lastListener;
    openness.addListener(id, wind);
    return () => {
      openness.removeListener(id);
      animation.cancel();
    };
  }, [openness, poses]);
  return <View {...props} ref={view} />;
};

export const DragArea: Types.DragArea = ({ onMove, onEnd, style, ...props }) => {
  const view = useRef<View>(null);
  useEffect(() => {
    const listening = new AbortController();
    const element = toElement(view.current);
    followDrags(element, { axis: 'y', signal: listening.signal }, () => ({ move: onMove, end: onEnd }));
    return () => listening.abort();
  }, [onEnd, onMove]);
  return <View {...props} ref={view} style={[styles.area, style]} />;
};

const styles = StyleSheet.create({ area: { touchAction: 'none', userSelect: 'none' } as ViewStyle });
