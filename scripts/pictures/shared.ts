/*
 * Draws a shader-made gift, a masked pattern, a thumb and a flattened shadow for general use.
 */
import { glow, group, object, picture, rays, shaded, signs, type Pictures } from './kit';
import { GIFT } from './kit/giftShader';

/**
 * A stop without a colour is black, so the mask hides both ends and shows fully only from 20% to
 * 62% of the height.
 */
const fadingEnds = `<linearGradient id="ends" x2="0" y2="1"><stop/><stop offset="0.2" stop-color="#fff"/>
  <stop offset="0.62" stop-color="#fff"/><stop offset="1"/></linearGradient>
  <mask id="middle"><rect width="100%" height="100%" fill="url(#ends)"/></mask>`;

export const pictures: Pictures = {
  // Wrapped in a function, so the shader runs only when the picture is asked for.
  gift: () => shaded(GIFT, 640, { turn: [0.36, 0.6, -0.06], place: [0, 0.212, 0.24], samples: 4 }),
  pattern: picture(
    230,
    640 / 3,
    fadingEnds,
    group([rays({ y: 73, size: 331 }), signs(33)], 'mask="url(#middle)"'),
  ),
  thumbs_up: picture(144, 120, object('👍', { size: 126 })),
  shadow: picture(
    189,
    81,
    group([glow('#05010F', { x: 94.5, y: 94.5, size: 189, opacity: 0.8 })], 'transform="scale(1 0.3)"'),
  ),
};
