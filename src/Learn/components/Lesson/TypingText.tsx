import { useEffect, useImperativeHandle, useMemo, useState, type Ref } from 'react';
import { Text } from 'react-native';
import { useLatest } from 'src/shared/hooks/useLatest';

/** Letters a millisecond: as fast as one reads without effort. */
const PACE = 0.045;
const FIRST_DELAY = 600;

export interface TypingHandle {
  /** `progress` is the share of the text that is shown, from 0 to 1. */
  state: { progress: number };
  complete(): void;
  pause(): void;
  play(): void;
}

interface Props {
  animated: boolean;
  /** Starts at once. */
  skipAnimationDelay?: boolean;
  /** 2 is twice as fast. */
  speedMultiplier?: number;
  /** The whole text has been typed, or there is none. */
  onComplete?: () => void;
  children: string;
  ref?: Ref<TypingHandle>;
}

/** Types its text word by word, so that no word jumps to the next line while it grows. */
export function TypingText({
  animated,
  skipAnimationDelay = false,
  speedMultiplier = 1,
  onComplete,
  children,
  ref,
}: Props) {
  const words = useMemo(() => children.match(/\s*\S+/g) ?? [], [children]);
  const [count, setCount] = useState(0);
  const [isPaused, setPaused] = useState(false);
  const shown = animated ? words.slice(0, count).join('') : children;
  const isOver = animated && count >= words.length;
  const complete = useLatest(onComplete);

  useImperativeHandle(ref, () => ({
    state: { progress: children.length > 0 ? shown.length / children.length : 1 },
    complete: () => setCount(words.length),
    pause: () => setPaused(true),
    play: () => setPaused(false),
  }));

  useEffect(() => {
    if (!animated || isPaused || isOver) return;
    const delay = count === 0 && !skipAnimationDelay ? FIRST_DELAY : 0;
    const time = (words[count]?.length ?? 0) / PACE / speedMultiplier;
    const timer = setTimeout(() => setCount(count + 1), delay + time);
    return () => clearTimeout(timer);
  }, [animated, count, isOver, isPaused, skipAnimationDelay, speedMultiplier, words]);

  useEffect(() => {
    if (isOver) complete.current?.();
  }, [complete, isOver]);

  return <Text>{shown}</Text>;
}
