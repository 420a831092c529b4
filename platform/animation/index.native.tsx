import { Asset } from 'expo-asset';
import LottieView from 'lottie-react-native';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { OS } from '../os';

import {
  isMissing,
  loadAnimation,
  placePictures,
  type LoadedAnimation,
  type Pictures,
} from './loadAnimation';
import type { PlayClock } from './playClock';
import type { AnimationProps, ImageFolder } from './types';
import { useLoadedAnimation, usePlay } from './useAnimation';
import { withTexts } from './withTexts';

const readDataUri = (uri: string) =>
  new Promise<string>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.responseType = 'blob';
    request.onerror = reject;
    request.onload = () => {
      const reader = new FileReader();
      reader.onerror = reject;
      reader.onload = () => resolve(reader.result as string);
      reader.readAsDataURL(request.response);
    };
    request.open('GET', uri);
    request.send();
  });

// The phone's player looks for files in the native bundle only. Pictures within the document need no copy there.
const readPicture = async ([name, module]: [string, number]) => {
  // A new asset: `fromModule` takes the resources of an installed Android app for files that are there already.
  const { localUri, uri } = await new Asset(Asset.fromModule(module)).downloadAsync();
  return [name, await readDataUri(localUri ?? uri).catch(() => '')];
};

const readFolders = new Map<ImageFolder, Promise<Pictures>>();

// Each folder is read once: a loader that is shown again must not wait for its pictures again.
const readPictures = (folder: ImageFolder) => {
  const known = readFolders.get(folder);
  if (known) return known;
  const pictures = Promise.all(Object.entries(folder).map(readPicture)).then(Object.fromEntries);
  readFolders.set(folder, pictures);
  pictures.catch(() => readFolders.delete(folder));
  return pictures;
};

const prepare = (animation: LoadedAnimation, texts: AnimationProps['texts'] = {}) => ({
  ...animation.document,
  assets: placePictures(animation),
  layers: withTexts(animation.document.layers, texts),
});

/** Has an animation at hand before it is shown, so that it begins at once. */
export const loadAhead = (source: AnimationProps['source'], images?: AnimationProps['images']) =>
  void loadAnimation({ source, images }, readPictures, () => undefined);

/** Plays a vector animation. */
export function Animation({
  source,
  images,
  fit = 'contain',
  colorFilters,
  texts,
  onDrawn,
  style,
  testID,
  ...playing
}: AnimationProps) {
  const view = useRef<LottieView>(null);
  const animation = useLoadedAnimation(source, images, readPictures);
  const sayings = JSON.stringify(texts);
  const drawing = useMemo(
    () => animation && prepare(animation, sayings && JSON.parse(sayings)),
    [animation, sayings],
  );

  const started = useRef<PlayClock>(undefined);

  const start = () => {
    if (!started.current) return;
    const { from, to } = started.current.getSpan();
    // At the out-point itself nothing is drawn, so a single play rests one frame before it.
    if (playing.loop) view.current?.play();
    else view.current?.play(Math.floor(from), Math.ceil(to) - 1);
  };

  const reportDrawn = () => {
    if (animation && !isMissing(animation)) onDrawn?.();
  };

  const follow = useEffectEvent(() => {
    // The phone's player stands still once its drawing is replaced, as it is when pictures come late.
    start();
    // An iPhone's draws at once, but reports it before React Native listens.
    if (OS === 'ios') reportDrawn();
  });
  useEffect(() => follow(), [drawing]);

  usePlay(animation?.document, playing, (state, clock) => {
    if (playing.progress !== undefined || state === 'finished') return;
    const isAtStart = clock.getFrame() - clock.getSpan().from < 1;
    started.current = state === 'playing' ? clock : undefined;
    if (state === 'paused') return isAtStart ? view.current?.reset() : view.current?.pause();
    if (isAtStart) start();
    else view.current?.resume();
  });

  return (
    <View testID={testID} style={[{ pointerEvents: 'none', overflow: 'hidden' }, style]}>
      {drawing && (
        <LottieView
          ref={view}
          source={drawing}
          loop={playing.loop ?? false}
          speed={playing.speed}
          progress={playing.progress}
          resizeMode={fit}
          onAnimationLoaded={OS === 'ios' ? undefined : reportDrawn}
          colorFilters={colorFilters && [...colorFilters]}
          style={{ width: '100%', height: '100%' }}
        />
      )}
    </View>
  );
}
