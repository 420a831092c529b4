/*
 * Draws a button that sends out two fading rings while `pulsing`, and swaps the whole of it for a
 * loader pill while `loading`. The wrapper around the button is measured, its size goes to each
 * ring, and the ring turns it into an animated outline through `usePulse`. The caller's `style`
 * goes to the wrapper or the pill, not to the inner button, so the place in the layout is kept in
 * both states.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, View, type LayoutRectangle } from 'react-native';
import { loader18Light } from 'assets/lottie/loader18Light';
import { Animation } from 'platform/animation';
import { Button, Colors, rem } from 'src/shared/design';
import type { ButtonProps } from 'src/shared/design/Button/Button';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { usePulse } from './usePulse';

/** A button that can call for attention. While it is `loading`, a pill with a loader stands in its place. */
export function AnimatedButton({ pulsing, loading, style, ...button }: ButtonProps & { pulsing?: boolean }) {
  // Has to stay above the early return, since hooks must run in the same order at each render.
  const [size, onLayout] = useOnLayout();
  if (loading) {
    return (
      <View role="progressbar" aria-busy style={[styles.pill, style]}>
        <Animation source={loader18Light} autoPlay loop style={styles.loader} />
      </View>
    );
  }
  return (
    <View onLayout={onLayout} style={style}>
      {pulsing === true && (
        <>
          <Ring size={size} spread={rem(10)} period={6000} delay={0} />
          <Ring size={size} spread={rem(5)} period={4000} delay={333} />
        </>
      )}
      <Button {...button} />
    </View>
  );
}

/**
 * One ring. With periods of 6000 and 4000 ms the two drift apart and meet in the same relation
 * every 12 seconds.
 */
function Ring({
  size,
  spread,
  period,
  delay,
}: { size: LayoutRectangle } & Record<'spread' | 'period' | 'delay', number>) {
  const [loop, style] = usePulse(spread, period, size);
  // Without a size there is no style and nothing to start. A new size gives a new style, which
  // stops the loop and starts it from the beginning. During the delay the value rests at 0, where
  // the border is 0 wide, so the ring can't be seen yet.
  useEffect(() => {
    if (!style) return undefined;
    loop.reset();
    const timer = setTimeout(() => loop.start(), delay);
    return () => {
      clearTimeout(timer);
      loop.stop();
    };
  }, [delay, loop, style]);
  return style ? <Animated.View style={[styles.ring, style]} /> : null;
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(118),
    height: rem(48),
    borderRadius: rem(24),
    backgroundColor: Colors.white30,
  },
  loader: { width: rem(70), height: rem(30) },
  ring: {
    position: 'absolute',
    borderRadius: rem(30),
    borderColor: 'rgba(255, 255, 255, 0.2)',
    pointerEvents: 'none',
  },
});
