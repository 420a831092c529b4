/*
 * Builds a gift rendered by a shader and two sign patterns that fade out through a mask.
 */
import {
  Lights,
  glow,
  gradient,
  group,
  newId,
  picture,
  rays,
  shaded,
  signs,
  type Layer,
  type Pictures,
} from './kit';
import { GIFT } from './kit/giftShader';

/** Shows layers as strongly as the greys say, from the top of the picture to its bottom. */
function fading(greys: string[], ...layers: Layer[]): Layer {
  // Fresh ids let several fadings share a document.
  const [shades, mask] = [newId(), newId()];
  // A mask shows white fully and black not at all, so '#777' lets a little less than half through.
  // In the top pattern the glow stands outside the mask and stays visible where the signs have
  // gone.
  return group([
    gradient(shades, greys),
    `<mask id="${mask}"><rect width="100%" height="100%" fill="url(#${shades})"/></mask>`,
    group(layers, `mask="url(#${mask})"`),
  ]);
}

export const pictures: Pictures = {
  'promo/gift': () => shaded(GIFT, 1080, { turn: [0.36, 0.6, -0.06], place: [0, 0.039, 0.384], samples: 3 }),
  'promo/pattern_top': picture(
    375,
    620,
    fading(['#777', '#555', '#fff', '#fff', '#aaa', '#000'], rays({ y: 335, size: 760 }), signs(62)),
    glow(Lights.pink, { y: 345, size: 500, opacity: 0.42 }),
  ),
  'promo/pattern_bottom': picture(
    375,
    240,
    fading(['#000', '#aaa', '#fff'], glow(Lights.purple, { y: 260, size: 560, opacity: 0.45 }), signs(62)),
  ),
};
