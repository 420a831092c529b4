import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FingerArea } from 'platform/fingers';
import type { Finger } from 'platform/fingers/types';
import { getFrameSize } from 'platform/frame';
import type { GameLoop } from '../../../model/GameLoop';
import { batchTaps } from '../../../model/taps';

/** Lies over the road and takes every finger that goes down there. */
export const Target = memo(function Target({ onTap }: { onTap: GameLoop['handleTaps'] }) {
  const { left, right, bottom } = useSafeAreaInsets();
  const onFinger = useMemo(() => {
    const addFinger = batchTaps(onTap);
    return (finger: Finger) => addFinger(finger, getFrameSize().width);
  }, [onTap]);
  return <FingerArea onFinger={onFinger} style={[StyleSheet.absoluteFill, { left, right, bottom }]} />;
});
