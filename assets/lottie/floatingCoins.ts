import { SMOOTH, createDocument, keys, picture, pictureAsset } from './builder';

/** A big and a small coin that float up and down, out of step. */
export const floatingCoins = createDocument({
  name: 'floating_coins',
  size: [1029, 1029],
  rate: 25,
  frames: [0, 122],
  assets: [
    pictureAsset('image_0', 'floating_coins', 'coin_1.webp', [663, 628]),
    pictureAsset('image_1', 'floating_coins', 'coin_2.webp', [291, 306]),
  ],
  layers: [
    picture('image_0', {
      anchor: [331.5, 314],
      position: keys(
        [0, [490.5, 606.5], SMOOTH],
        [27, [490.5, 546.5], SMOOTH],
        [56, [490.5, 606.5], SMOOTH],
        [88, [490.5, 546.5], SMOOTH],
        [121, [490.5, 606.5]],
      ),
    }),
    picture('image_1', {
      anchor: [145.5, 153],
      position: keys(
        [1, [618.5, 294.5], SMOOTH],
        [35, [618.5, 248.5], SMOOTH],
        [63, [618.5, 294.5], SMOOTH],
        [95, [618.5, 248.5], [0.333, 0, 0.833, 1]],
        [121, [618.5, 294.5]],
      ),
    }),
  ],
});
