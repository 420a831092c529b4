import lottie from 'lottie-web/build/player/lottie_light';

import { placePictures, type LoadedAnimation } from './loadAnimation';
import { recolor } from './recolor';
import type { AnimationProps } from './types';
import { withTexts } from './withTexts';

type Look = Pick<AnimationProps, 'fit' | 'colorFilters' | 'texts'>;

// The library writes into what it draws, even twice where two layers share an outline: it gets a plain copy.
const prepare = (animation: LoadedAnimation, { colorFilters = [], texts = {} }: Look) => {
  const { document } = animation;
  const layers = withTexts(document.layers, texts);
  const drawing = { ...document, layers, assets: placePictures(animation) };
  const copy: typeof drawing = JSON.parse(JSON.stringify(drawing));
  recolor(copy.layers, colorFilters);
  return copy;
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
  // As an item of a flex box, the drawing would have the whole screen laid out for every frame.
  element.style.display = 'block';
  element.querySelector('svg')?.style.setProperty('display', 'block');
  return {
    show: (frame: number) => player.goToAndStop(frame - animation.document.ip, true),
    remove: () => player.destroy(),
  };
}

export type Painter = ReturnType<typeof createPainter>;
