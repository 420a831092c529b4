import { startTransition, useState } from 'react';
import { useAnimatedReaction, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * A yes or no of the interface thread as state, false at first. The caller is drawn again only when it flips, and
 * between the frames of the movement that flipped it.
 */
export function useSharedSwitch(value: Readonly<SharedValue<boolean>>): boolean {
  const [isOn, setOn] = useState(false);
  const flip = (now: boolean) => startTransition(() => setOn(now));
  useAnimatedReaction(
    () => value.get(),
    (now, before) => {
      if (now !== before) scheduleOnRN(flip, now);
    },
    [value],
  );
  return isOn;
}
