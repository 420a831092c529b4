import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Animation } from 'platform/animation';
import type { AnimationProps } from 'platform/animation/types';
import { useTimeout } from 'src/shared/hooks/useTimeout';

/** In milliseconds. */
const FADE = 300;

interface Props extends Pick<AnimationProps, 'images'> {
  /** Repeats until the next scene is due. */
  source: AnimationProps['source'];
  /** Plays once. The first scene stays until this one has been drawn, and then gives way to it softly. */
  next: AnimationProps['source'];
  isNextDue: boolean;
}

/** Fills the screen behind a moment of suspense. */
export function ChangingScene({ source, next, isNextDue, images }: Props) {
  const [isNextDrawn, setNextDrawn] = useState(false);
  const [isOver, setOver] = useState(false);
  if (!isNextDue && isNextDrawn) {
    setNextDrawn(false);
    setOver(false);
  }
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(isNextDrawn ? withTiming(1, { duration: FADE }) : 0), [isNextDrawn, opacity]);
  useTimeout(() => setOver(true), isNextDrawn ? FADE : undefined);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const filling = { images, autoPlay: true, fit: 'cover', style: StyleSheet.absoluteFill } as const;
  return (
    <>
      {!isOver && <Animation {...filling} source={source} loop />}
      {isNextDue && (
        <Animated.View style={[StyleSheet.absoluteFill, fading]}>
          <Animation {...filling} source={next} onDrawn={() => setNextDrawn(true)} />
        </Animated.View>
      )}
    </>
  );
}
