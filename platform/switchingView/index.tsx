/*
 * Hands the view's element to `createSwitch` and passes on each change of `isOn`, without
 * rendering again.
 */
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { toElement } from '../toElement';
import { createSwitch } from './createSwitch';
import type { SwitchingView as Switching } from './types';

export const SwitchingView: Switching = ({
  isOn,
  on = {},
  off = {},
  onTime,
  offTime = onTime,
  isGoneWhenOff = false,
  ...props
}) => {
  const view = useRef<View>(null);
  const control = useRef<ReturnType<typeof createSwitch>>(undefined);

  const start = useEffectEvent(() =>
    createSwitch(toElement(view.current), isOn.get(), {
      on,
      off,
      onTime,
      offTime,
      isGoneWhenOff,
    }),
  );
  // Compared as text, since `on` and `off` may be new objects at each render. Only a real change
  // stops the old switch and builds another, which stands in its pose at once.
  const looks = JSON.stringify([on, off, onTime, offTime, isGoneWhenOff]);
  useLayoutEffect(() => {
    control.current = start();
    return control.current.stop;
  }, [looks]);

  // `flip` ignores a value that it already has.
  useAnimatedReaction(
    () => isOn.get(),
    (now) => control.current?.flip(now),
    [isOn],
  );

  return <View {...props} ref={view} />;
};
