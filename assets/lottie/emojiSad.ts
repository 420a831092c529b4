/*
 * Animates a sad face whose eyes and mouth ride on the guide 'features', while the face moves by
 * its own keys. The features rise until frame 32, sink and flatten until 125, and are back by 195.
 * The face waits for the lift to end before it sags, and the last keys repeat the first values.
 */
import { guide, keys, outline, path, shapes, stroke, trim } from './builder';
import { createEmoji, eye, face } from './emoji';

/**
 * Draws a smile-shaped curve from right to left; the layer's rotation of 180 turns it into a
 * frown. Just the width varies, so arc(175.65) and arc(152.75) have matching points and can morph.
 */
const arc = (half: number) =>
  outline(
    `M${half} 56.6C${half - 28} 97 ${half * 0.45} 148.5 0 148.5C${-half * 0.45} 148.5 ${28 - half} 97 ${-half} 56.6`,
  );

/** The features lift, then droop with a sigh while the face sags. */
export const emojiSad = createEmoji({
  name: 'emoji_sad',
  length: 219,
  layers: [
    guide({
      name: 'features',
      position: keys(
        [0, [540, 488], [0.333, 0, 0.22, 1]],
        [32, [540, 460.888], [0, 0, 0.037, 1]],
        [125, [540, 572.7], [0.757, 0, 0, 1]],
        [195, [540, 488]],
      ),
      scale: keys(
        [32, [100, 100], [0.3, 0, 0.25, 1]],
        [125, [100, 94], [0.78, 0, 0.4, 1]],
        [195, [100, 100]],
      ),
    }),
    eye('right', { parent: 'features', position: [121, -56] }),
    eye('left', { parent: 'features', position: [-121, -56] }),
    shapes(
      [
        path(
          keys(
            [0, arc(175.65), [0.333, 0, 0.389, 1]],
            [33, arc(152.75), [0.3, 0, 0.056, 1]],
            [131, arc(175.65)],
          ),
        ),
        trim(5, 95),
        stroke('#000000', 30),
      ],
      { parent: 'features', position: [0, 256.319], rotation: 180 },
    ),
    face({
      position: keys(
        [33, [540, 540], [0.333, 0, 0.058, 1]],
        [125, [540, 562.6], [0.757, 0, 0, 1]],
        [195, [540, 540]],
      ),
      scale: keys(
        [33, [100, 100], [0.333, 0, 0.037, 1]],
        [125, [104, 96], [0.7, 0, 0.4, 1]],
        [195, [100, 100]],
      ),
    }),
  ],
});
