import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from 'platform/backButton';

/** Takes the phone's back button from the screens while something that is no route lies over them. */
export function useBackPress(isActive: boolean, onPress: () => void): void {
  const handle = useEffectEvent(() => {
    onPress();
    return true;
  });
  useEffect(() => (isActive ? onBackPress(() => handle()) : undefined), [isActive]);
}
