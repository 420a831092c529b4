import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Colors, rem } from 'src/shared/design';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { ProgressState } from './types';

interface Run {
  /** How long a story shows, in seconds. */
  duration: number;
  /** The current story's picture is there, and its time may run. */
  isLoaded: boolean;
  next: () => void;
}

interface Props extends Run {
  storiesLength: number;
  currentIndex: number;
  pause: boolean;
}

/** A bar for each story. As the taps do, they go on to the right in every language. */
export function ProgressView({ storiesLength, currentIndex, pause, ...run }: Props) {
  const stateOf = (index: number) => {
    if (pause) return ProgressState.Paused;
    if (index === currentIndex) return ProgressState.InProgress;
    return index < currentIndex ? ProgressState.Completed : ProgressState.Default;
  };
  return (
    <View style={[styles.row, leftToRight]}>
      {Array.from({ length: storiesLength }, (_, index) => (
        <ProgressBar key={index} active={stateOf(index)} {...run} />
      ))}
    </View>
  );
}

function ProgressBar(props: Run & { active: ProgressState }) {
  const fill = useProgressBar(props);
  const filled = useAnimatedStyle(() => ({ transform: [{ scaleX: fill.get() }] }));
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, filled]} />
    </View>
  );
}

/** The filled share of a bar. The clock ends a story, not the animation, which only shows it. */
function useProgressBar({ active, duration, isLoaded, next }: Run & { active: ProgressState }) {
  const fill = useSharedValue(0);
  const shownMs = useRef(0);
  const finish = useEffectEvent(next);

  useEffect(() => {
    if (active === ProgressState.Paused) return;
    if (active !== ProgressState.InProgress || !isLoaded) {
      shownMs.current = 0;
      return fill.set(active === ProgressState.Completed ? 1 : 0);
    }
    const startedAt = Date.now();
    const remaining = Math.max(0, duration * 1000 - shownMs.current);
    fill.set(withTiming(1, { duration: remaining, easing: Easing.linear }));
    const timer = setTimeout(finish, remaining);
    return () => {
      clearTimeout(timer);
      cancelAnimation(fill);
      shownMs.current += Date.now() - startedAt;
    };
  }, [active, duration, fill, isLoaded]);

  return fill;
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: rem(16),
    width: '100%',
    flexDirection: 'row',
    gap: rem(4),
    paddingHorizontal: rem(16),
  },
  track: {
    flex: 1,
    height: rem(2),
    borderRadius: rem(1),
    overflow: 'hidden',
    backgroundColor: Colors.white30,
  },
  fill: { flex: 1, transformOrigin: 'left', backgroundColor: Colors.white },
});
