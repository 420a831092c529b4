import { Asset } from 'expo-asset';
import LottieView from 'lottie-react-native';
import { useMemo, useRef } from 'react';
import { View } from 'react-native';

import type { LoadedAnimation } from './loadAnimation';
import type { AnimationAsset, AnimationProps, ImageFolder } from './types';
import { useLoadedAnimation, usePlay } from './useAnimation';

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
  const { localUri, uri } = await Asset.fromModule(module).downloadAsync();
  return [name, await readDataUri(localUri ?? uri).catch(() => '')];
};

const readPictures = async (folder: ImageFolder) =>
  Object.fromEntries(await Promise.all(Object.entries(folder).map(readPicture)));

const withPictures = ({ document, pictures }: LoadedAnimation) => {
  const embed = (asset: AnimationAsset) =>
    'p' in asset ? { ...asset, p: pictures[asset.p] ?? '', u: '', e: 1 } : asset;
  return { ...document, assets: document.assets.map(embed), layers: [...document.layers] };
};

/** Plays a vector animation. */
export function Animation({
  source,
  images,
  fit = 'contain',
  colorFilters,
  style,
  testID,
  ...playing
}: AnimationProps) {
  const view = useRef<LottieView>(null);
  const animation = useLoadedAnimation(source, images, readPictures);
  const drawing = useMemo(() => animation && withPictures(animation), [animation]);

  usePlay(animation?.document, playing, (state, clock) => {
    if (playing.progress !== undefined) return;
    const { from, to } = clock.getSpan();
    const isAtStart = clock.getFrame() - from < 1;
    if (state === 'paused') return isAtStart ? view.current?.reset() : view.current?.pause();
    if (state === 'finished') return;
    if (!isAtStart) return view.current?.resume();
    // At the out-point itself nothing is drawn, so a single play rests one frame before it.
    if (playing.loop) view.current?.play();
    else view.current?.play(Math.floor(from), Math.ceil(to) - 1);
  });

  return (
    <View testID={testID} style={[{ pointerEvents: 'none' }, style]}>
      {drawing && (
        <LottieView
          ref={view}
          source={drawing}
          loop={playing.loop ?? false}
          speed={playing.speed}
          progress={playing.progress}
          resizeMode={fit}
          colorFilters={colorFilters && [...colorFilters]}
          style={{ width: '100%', height: '100%' }}
        />
      )}
    </View>
  );
}
