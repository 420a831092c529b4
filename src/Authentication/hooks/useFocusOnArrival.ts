import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useRef } from 'react';
import { useMount } from 'src/shared/hooks/useMount';
import type { AppParams } from 'src/shared/navigation/types';

/** No screen takes longer to slide in. */
const ARRIVAL_TIME = 450;

/** The ref for a field that takes the focus once its screen stands: a browser would scroll after a moving one. */
export function useFocusOnArrival<Field extends { focus(): void }>() {
  const field = useRef<Field>(null);
  const navigation = useNavigation<StackNavigationProp<AppParams>>();
  useMount(() => {
    const timer = setTimeout(() => navigation.isFocused() && field.current?.focus(), ARRIVAL_TIME);
    return () => clearTimeout(timer);
  });
  return field;
}
