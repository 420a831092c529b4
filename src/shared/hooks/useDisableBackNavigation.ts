import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { onBackPress } from 'platform/backButton';
import { OS } from 'platform/os';

interface Screen {
  setOptions: (options: { gestureEnabled: boolean }) => void;
}

// Several locks may hold one screen, those of nested screens among them: the last to go frees the gesture.
const gestureLocks = new WeakMap<Screen, number>();

function lockGesture(screen: Screen, change: 1 | 0 | -1) {
  const locks = (gestureLocks.get(screen) ?? 0) + change;
  gestureLocks.set(screen, locks);
  screen.setOptions({ gestureEnabled: locks === 0 });
}

/**
 * Keeps the user on the screen, while it is focused, from leaving it by the phone's back gesture or button.
 * Buttons of the screen itself still work.
 */
export function useDisableBackNavigation(disabled = true) {
  const navigation = useNavigation();
  const parent = navigation.getParent();
  useFocusEffect(
    useCallback(() => {
      if (OS === 'android') return disabled ? onBackPress(() => true) : undefined;

      const screens: Screen[] = parent ? [navigation, parent] : [navigation];
      if (!disabled) return screens.forEach((screen) => lockGesture(screen, 0));
      // Where the inner gestures are off, the finger moves the next stack around them, with all that it holds.
      for (let outer = parent?.getParent(); outer; outer = outer.getParent()) screens.push(outer);
      screens.forEach((screen) => lockGesture(screen, 1));
      return () => screens.forEach((screen) => lockGesture(screen, -1));
    }, [disabled, navigation, parent]),
  );
}
