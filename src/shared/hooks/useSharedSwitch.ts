import { useState } from 'react';
import { useAnimatedReaction, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** A yes or no of the interface thread as state, false at first. The caller is drawn again only when it flips. */
export function useSharedSwitch(value: Readonly<SharedValue<boolean>>): boolean {
  const [isOn, setOn] = useState(false);
  useAnimatedReaction(
    () => value.get(),
    (now, before) => {
      if (now !== before) scheduleOnRN(setOn, now);
    },
  );
  return isOn;
}
