import lottie from 'lottie-web/build/player/lottie_light';

import type { LoadedAnimation } from './loadAnimation';
import { recolor } from './recolor';
import type { AnimationAsset, AnimationProps } from './types';

type Look = Pick<AnimationProps, 'fit' | 'colorFilters'>;

// The library writes into what it draws, even twice where two layers share an outline: it gets a plain copy.
const prepare = ({ document, pictures }: LoadedAnimation, { colorFilters = [] }: Look) => {
  const copy: typeof document = JSON.parse(JSON.stringify(document));
  recolor(copy.layers as object[], colorFilters);
  const locate = (asset: AnimationAsset) =>
    'p' in asset ? { ...asset, p: pictures[asset.p] ?? '', u: '', e: 1 } : asset;
  return { ...copy, assets: copy.assets.map(locate) };
};

/** Draws single frames of a document into an element. Its library is large: load this module when it is needed. */
export function createPainter(element: HTMLElement, animation: LoadedAnimation, look: Look) {
  const player = lottie.loadAnimation({
    container: element,
    renderer: 'svg',
    autoplay: false,
    loop: false,
    animationData: prepare(animation, look),
    rendererSettings: { preserveAspectRatio: `xMidYMid ${look.fit === 'cover' ? 'slice' : 'meet'}` },
  });
  return {
    show: (frame: number) => player.goToAndStop(frame - animation.document.ip, true),
    remove: () => player.destroy(),
  };
}

export type Painter = ReturnType<typeof createPainter>;
