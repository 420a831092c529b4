import { useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState } from 'react';

import { NO_PICTURES, loadAnimation, type LoadedAnimation, type Pictures } from './loadAnimation';
import { createPlayClock, type PlayClock, type PlayState } from './playClock';
import type { AnimationDocument, AnimationProps, ImageFolder, Lazily } from './types';

type ReadPictures = (folder: ImageFolder) => Promise<Pictures>;

/** Loads what is not at hand yet; a plain document without pictures is there from the first drawing. */
export function useLoadedAnimation(
  source: Lazily<AnimationDocument>,
  images: Lazily<ImageFolder> | undefined,
  readPictures: ReadPictures,
): LoadedAnimation | undefined {
  const [loaded, setLoaded] = useState<LoadedAnimation>();
  const ready = useMemo(
    () => (typeof source === 'object' && !images ? { document: source, pictures: NO_PICTURES } : undefined),
    [source, images],
  );

  useEffect(() => {
    if (ready) return;
    let isShown = true;
    void loadAnimation({ source, images }, readPictures, (animation) => {
      if (isShown) setLoaded(animation);
    });
    return () => {
      isShown = false;
    };
  }, [ready, source, images, readPictures]);

  return ready ?? loaded;
}

type Playing = Pick<AnimationProps, 'autoPlay' | 'loop' | 'speed' | 'progress' | 'onFinish' | 'ref'>;

/** Runs the play of a document and obeys the handle. `onChange` tells the view what to show. */
export function usePlay(
  document: AnimationDocument | undefined,
  { autoPlay = false, loop = false, speed = 1, progress, onFinish, ref }: Playing,
  onChange: (state: PlayState, clock: PlayClock) => void,
) {
  const clockRef = useRef<PlayClock>(undefined);
  // A command that comes before the document waits for it.
  const waiting = useRef<(clock: PlayClock) => void>(undefined);
  const finish = useEffectEvent(() => onFinish?.());
  const change = useEffectEvent(onChange);

  useEffect(() => {
    if (!document) return;
    const clock = createPlayClock({
      ip: document.ip,
      op: document.op,
      fr: document.fr * speed,
      loop,
      onFinish: () => finish(),
      onChange: (state) => change(state, clock),
    });
    clockRef.current = clock;
    if (autoPlay) clock.play();
    else clock.reset();
    waiting.current?.(clock);
    waiting.current = undefined;
    return () => {
      clock.stop();
      clockRef.current = undefined;
    };
  }, [document, autoPlay, loop, speed]);

  useEffect(() => {
    if (!document || progress === undefined) return;
    clockRef.current?.reset(document.ip + progress * (document.op - document.ip));
  }, [document, autoPlay, loop, speed, progress]);

  useImperativeHandle(ref, () => {
    const command = (run: (clock: PlayClock) => void) => {
      if (clockRef.current) run(clockRef.current);
      else waiting.current = run;
    };
    return {
      play: (from, to) => command((clock) => clock.play(from, to)),
      pause: () => command((clock) => clock.pause()),
      resume: () => command((clock) => clock.resume()),
      reset: () => command((clock) => clock.reset()),
    };
  }, []);
}
