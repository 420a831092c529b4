/*
 * Covers a screen with a loading message and fades away once loading ends. It passes through three
 * states: covering, leaving and gone. While leaving it is still drawn, but ignores touches and is
 * hidden from screen readers.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { Background } from 'src/shared/ui/Background/Background';
import { Loading } from 'src/shared/ui/Loading/Loading';

/** What the cover gives way to has yet to draw its pictures. In milliseconds. */
const DRAWING_TIME = 250;
const FADE = 250;

interface Props {
  title: ReactNode;
  subtitle: ReactNode;
  isLoading: boolean;
}

/** Covers a screen of the game while it has nothing to show yet. */
export function LoadingState({ title, subtitle, isLoading }: Props) {
  useEffect(() => {
    if (isLoading) Keyboard.dismiss();
  }, [isLoading]);

  // Starts as gone if nothing is loading, so the cover does not flash up on mount.
  const [isGone, setGone] = useState(!isLoading);
  // Set during rendering and not in an effect, so React renders again at once and the cover
  // returns without a frame in between.
  if (isLoading && isGone) setGone(false);
  const opacity = useSharedValue(1);
  const isLeaving = !isLoading && !isGone;
  // Removes the cover after 250 + 250 = 500 ms, when the fade is over. If loading resumes earlier,
  // the opacity returns to 1.
  useTimeout(() => setGone(true), isLeaving ? DRAWING_TIME + FADE : undefined);
  useEffect(
    () => opacity.set(isLeaving ? withDelay(DRAWING_TIME, withTiming(0, { duration: FADE })) : 1),
    [isLeaving, opacity],
  );
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  if (isGone) return null;
  return (
    <Animated.View
      aria-live="polite"
      aria-hidden={isLeaving}
      style={[styles.cover, isLeaving && styles.leaving, fading]}
    >
      <Background />
      <Loading />
      <TextStyles.TitleM style={styles.text}>{title}</TextStyles.TitleM>
      <TextStyles.BodyM style={[styles.text, styles.subtitle]}>{subtitle}</TextStyles.BodyM>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  leaving: { pointerEvents: 'none' },
  text: { marginHorizontal: rem(16), textAlign: 'center' },
  subtitle: { marginTop: rem(4), color: Colors.white60 },
});
