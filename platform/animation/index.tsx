import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { toElement } from '../toElement';
import { createStage, type Stage } from './createStage';
import { NO_PICTURES, isMissing, loadAnimation, type LoadedAnimation, type Pictures } from './loadAnimation';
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

// What has been read once is there from the first drawing: a loader that goes on from another screen doesn't blink.
const foldersRead = new WeakMap<ImageFolder, Pictures>();
const seen = new WeakMap<object, LoadedAnimation>();
let painting: typeof import('./createPainter') | undefined;

const loadPainting = async () => (painting = await import('./createPainter'));

async function readPictures(folder: ImageFolder): Promise<Pictures> {
  const pictures =
    foldersRead.get(folder) ??
    (Object.fromEntries(await Promise.all(Object.entries(folder).map(readPicture))) as Pictures);
  foldersRead.set(folder, pictures);
  return pictures;
}

function remember({ source, images }: Pick<AnimationProps, 'source' | 'images'>, animation: LoadedAnimation) {
  const isWhole = !images || animation.pictures !== NO_PICTURES;
  if (isWhole && !isMissing(animation)) seen.set(source, animation);
}

/** Has an animation at hand before it is shown, so that it begins at once. */
export function loadAhead(source: AnimationProps['source'], images?: AnimationProps['images']) {
  loadPainting().catch(() => undefined);
  void loadAnimation({ source, images }, readPictures, (animation) =>
    remember({ source, images }, animation),
  );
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
  const { document, pictures } = useLoadedAnimation(source, images, readPictures) ?? seen.get(source) ?? {};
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
    const draw = ({ createPainter }: NonNullable<typeof painting>) => {
      if (!isCurrent) return;
      stageRef.current?.setPainter(createPainter(element, { document, pictures }, JSON.parse(look)));
      if (!isMissing({ document, pictures })) reportDrawn();
    };
    if (painting) draw(painting);
    // Without a painter nothing is drawn, and the play still ends on time.
    else loadPainting().then(draw, () => undefined);
    return () => {
      isCurrent = false;
      stageRef.current?.setPainter(undefined);
    };
  }, [document, pictures, look]);

  return <View ref={box} testID={testID} aria-hidden style={[{ pointerEvents: 'none' }, style]} />;
}
