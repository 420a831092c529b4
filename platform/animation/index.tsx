import { Asset } from 'expo-asset';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { createPainter, type Painter } from './createPainter';
import type { PlayClock } from './playClock';
import type { AnimationProps, ImageFolder } from './types';
import { useLoadedAnimation, usePlay } from './useAnimation';

// A picture is fetched before the play begins; one that is missing is left out of the drawing.
const readPicture = async ([name, module]: [string, number]) => {
  const { uri } = Asset.fromModule(module);
  const image = new Image();
  image.src = uri;
  await image.decode?.().catch(() => undefined);
  return [name, uri];
};

const readPictures = async (folder: ImageFolder) =>
  Object.fromEntries(await Promise.all(Object.entries(folder).map(readPicture)));

/** Plays a vector animation. Its element tells the document's name, state and frame as data attributes. */
export function Animation({ source, images, fit, colorFilters, style, testID, ...playing }: AnimationProps) {
  const box = useRef<View>(null);
  const painter = useRef<Painter>(undefined);
  const clock = useRef<PlayClock>(undefined);
  const request = useRef(0);
  const animation = useLoadedAnimation(source, images, readPictures);
  const colors = JSON.stringify(colorFilters);

  const draw = () => {
    const element = box.current as unknown as HTMLElement | null;
    if (!element || !clock.current) return;
    const frame = clock.current.getFrame();
    element.dataset.frame = String(Math.floor(frame));
    painter.current?.show(frame);
  };

  usePlay(animation?.document, playing, (state, current) => {
    clock.current = current;
    const element = box.current as unknown as HTMLElement | null;
    if (element) element.dataset.state = state;
    cancelAnimationFrame(request.current);
    const drawOn = () => {
      draw();
      if (state === 'playing') request.current = requestAnimationFrame(drawOn);
    };
    drawOn();
  });

  useEffect(() => {
    if (!animation) return;
    let isRemoved = false;
    const element = box.current as unknown as HTMLElement;
    element.dataset.animation = animation.document.nm;
    createPainter(element, animation, { fit, colorFilters: colors && JSON.parse(colors) }).then(
      (created) => {
        if (isRemoved) return created.remove();
        painter.current = created;
        draw();
      },
      () => undefined,
    );
    return () => {
      isRemoved = true;
      painter.current?.remove();
      painter.current = undefined;
    };
  }, [animation, fit, colors]);

  useEffect(() => () => cancelAnimationFrame(request.current), []);

  return <View ref={box} testID={testID} aria-hidden style={[{ pointerEvents: 'none' }, style]} />;
}
