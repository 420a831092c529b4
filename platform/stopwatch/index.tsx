import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { toKeyframe } from '../pose';
import { toElement } from '../toElement';
import type { Stopwatch, TimedMotion, TimedView as Timed, UseStopwatch } from './types';

/** A browser goes straight from pose to pose: with so many, nobody sees the corners. */
const POSES = 32;

class BrowserStopwatch implements Stopwatch {
  /** The moment at which it would have shown 0. Absent while it stands still. */
  private zero?: number;
  private reading = 0;
  private readonly followers = new Set<Animation>();

  readonly read = (moment = performance.now()) =>
    this.zero === undefined ? this.reading : Math.max(moment - this.zero, this.reading);

  readonly run = () => {
    if (this.zero !== undefined) return;
    this.zero = performance.now() - this.reading;
    this.followers.forEach(this.lead);
  };

  readonly stop = () => {
    this.reading = this.read();
    this.zero = undefined;
    this.followers.forEach(this.lead);
  };

  readonly reset = () => {
    this.reading = 0;
    this.zero = undefined;
    this.followers.forEach(this.lead);
  };

  /** The browser reckons animations by the same scale of time, so a follower can't stray. */
  private readonly lead = (animation: Animation) => {
    if (this.zero !== undefined) animation.startTime = this.zero;
    else hold(animation, this.reading);
  };

  follow(animation: Animation): void {
    this.followers.add(animation);
    this.lead(animation);
  }

  leave(animation: Animation): void {
    this.followers.delete(animation);
  }
}

function hold(animation: Animation, reading: number): void {
  animation.pause();
  animation.currentTime = reading;
}

export const useStopwatch: UseStopwatch = () => useState(() => new BrowserStopwatch())[0];

function animate(element: HTMLElement, { getPose, delay, duration }: TimedMotion): Animation | undefined {
  const poses = Array.from({ length: POSES + 1 }, (_, step) => toKeyframe(getPose(step / POSES)));
  // The documents of unit tests can't animate. Without `forwards` the view is as its style has it in the end: unseen.
  return element.animate?.(poses, { delay, duration, fill: 'backwards' });
}

export const TimedView: Timed = ({ stopwatch, motion, heldAt, style, ...props }) => {
  const view = useRef<View>(null);
  const playing = useRef<Animation>(undefined);
  useLayoutEffect(() => {
    const animation = animate(toElement(view.current), motion);
    playing.current = animation;
    return () => animation?.cancel();
  }, [motion]);
  useLayoutEffect(() => {
    const animation = playing.current;
    if (!animation) return;
    if (heldAt !== undefined) return hold(animation, heldAt);
    const leader = stopwatch as BrowserStopwatch;
    leader.follow(animation);
    return () => leader.leave(animation);
  }, [stopwatch, motion, heldAt]);
  return <View {...props} ref={view} style={[style, unseen]} />;
};

const unseen = { opacity: 0 };
