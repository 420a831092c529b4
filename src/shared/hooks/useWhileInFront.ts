import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useState, useSyncExternalStore } from 'react';

/**
 * The value as long as the screen is in front, and then the last one: a screen stands still while its result comes over
 * it.
 */
export function useWhileInFront<Value>(value: Value): Value {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const ends = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, onChange));
      return () => ends.forEach((end) => end?.());
    },
    [navigation],
  );
  const isInFront = useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
  const [kept, keep] = useState(value);
  if (!isInFront) return kept;
  if (kept !== value) keep(value);
  return value;
}
