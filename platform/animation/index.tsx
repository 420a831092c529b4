import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { toElement } from '../toElement';
import { createStage, type Stage } from './createStage';
import { isMissing, loadAnimation } from './loadAnimation';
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

/** Has an animation at hand before it is shown, so that it begins at once. */
export function loadAhead(source: AnimationProps['source'], images?: AnimationProps['images']) {
  import('./createPainter').catch(() => undefined);
  void loadAnimation({ source, images }, readPictures, () => undefined);
}

/** Plays a vector animation. Its element tells the document's name, state and frame as data attributes. */
export function Animation({
  source,
  images,
  fit,
  colorFilters,
  texts,
  onDrawn,
  style,
  testID,
  ...playing
}: AnimationProps) {
  const box = useRef<View>(null);
  const stageRef = useRef<Stage>(undefined);
  const { document, pictures } = useLoadedAnimation(source, images, readPictures) ?? {};
  const look = JSON.stringify({ fit, colorFilters, texts });

  useEffect(() => {
    const stage = createStage(toElement(box.current));
    stageRef.current = stage;
    return stage.close;
  }, []);

  const reportDrawn = useEffectEvent(() => onDrawn?.());
  usePlay(document, playing, (state, clock) => stageRef.current?.follow(state, clock));

  useEffect(() => {
    if (!document || !pictures) return;
    const element = toElement(box.current);
    element.dataset.animation = document.nm;
    let isCurrent = true;
    import('./createPainter').then(
      ({ createPainter }) => {
        if (!isCurrent) return;
        stageRef.current?.setPainter(createPainter(element, { document, pictures }, JSON.parse(look)));
        if (!isMissing({ document, pictures })) reportDrawn();
      },
      () => undefined, // Without a painter nothing is drawn, and the play still ends on time.
    );
    return () => {
      isCurrent = false;
      stageRef.current?.setPainter(undefined);
    };
  }, [document, pictures, look]);

  return <View ref={box} testID={testID} aria-hidden style={[{ pointerEvents: 'none' }, style]} />;
}
