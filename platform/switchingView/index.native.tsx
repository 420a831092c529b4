import { useState } from 'react';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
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
  const posed = useAnimatedStyle(() => {
    const mix = (from: number, to: number) => from + (to - from) * progress.get();
    return {
      opacity: mix(off.opacity ?? 1, on.opacity ?? 1),
      transform: [
        { translateY: mix(off.translateY ?? 0, on.translateY ?? 0) },
        { scale: mix(off.scale ?? 1, on.scale ?? 1) },
      ],
    };
  });

  const [isOnNow, setOnNow] = useState(false);
  useAnimatedReaction(
    () => isOn.get(),
    (now, before) => {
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
