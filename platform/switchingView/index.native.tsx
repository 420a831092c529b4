/*
 * Mixes the two poses in a worklet by a progress between 0 (off) and 1 (on). A copy of the switch
 * in React's state decides about touches and screen readers, which change with the flip and not
 * with the glide.
 */
import { useState } from 'react';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { mixPoses } from '../pose';
import type { SwitchingView as Switching } from './types';

export const SwitchingView: Switching = ({
  isOn,
  on = {},
  off = {},
  onTime,
  offTime = onTime,
  isGoneWhenOff = false,
  style,
  ...props
}) => {
  const progress = useDerivedValue<number>(() =>
    isOn.get() ? withTiming(1, { duration: onTime }) : withTiming(0, { duration: offTime }),
  );
  const posed = useAnimatedStyle(() => mixPoses(off, on, progress.get()));

  const [isOnNow, setOnNow] = useState(false);
  useAnimatedReaction(
    () => isOn.get(),
    (now, before) => {
      // On the first run `before` is null, so a switch that starts on reaches the state as well.
      if (now !== before) scheduleOnRN(setOnNow, now);
    },
    [isOn],
  );
  const isUnseen = (isOnNow ? on : off).opacity === 0;

  return (
    <Animated.View
      {...props}
      aria-hidden={isGoneWhenOff && !isOnNow}
      style={[style, posed, isUnseen && { pointerEvents: 'none' }]}
    />
  );
};
