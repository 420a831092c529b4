import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const DELAY = 2400;
const DURATION = 500;

/** Keeps the last part of a card below the card's edge at first, so that the rest is seen before it. */
export function useReveal() {
  const [isRevealed, setRevealed] = useState(false);
  const hidden = useSharedValue(1);
  useEffect(() => {
    const timer = setTimeout(() => {
      setRevealed(true);
      hidden.set(withTiming(0, { duration: DURATION }));
    }, DELAY);
    return () => clearTimeout(timer);
  }, [hidden]);
  const style = useAnimatedStyle(() => ({
    marginBottom: -120 * hidden.get(),
    paddingTop: 50 * hidden.get(),
  }));
  return { isRevealed, style };
}
