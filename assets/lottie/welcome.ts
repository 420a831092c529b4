import {
  SMOOTH,
  createDocument,
  fill,
  keys,
  paths,
  picture,
  pictureAsset,
  shapes,
  type Point,
} from './builder';

const END = 150;

/** Up and down once in a play; a negative height begins downwards. */
const hover = ([x, y]: Point, height: number, turn = END / 2) =>
  keys([0, [x, y], SMOOTH], [turn, [x, y - height], SMOOTH], [END, [x, y]]);

const coin = (place: Point, scale: number, height: number, tilt: number, turn: number) =>
  picture('coin', {
    anchor: [135, 135],
    position: hover(place, height, turn),
    scale,
    rotation: keys([0, tilt, SMOOTH], [turn, tilt + height / 3, SMOOTH], [END, tilt]),
  });

const GLINT =
  'M0 -1C0.08 -0.4 0.4 -0.08 1 0C0.4 0.08 0.08 0.4 0 1C-0.08 0.4 -0.4 0.08 -1 0C-0.4 -0.08 -0.08 -0.4 0 -1Z';

const glint = (position: Point, size: number, at: number) =>
  shapes([...paths(GLINT, size), fill('#FFE9FB')], {
    position,
    scale: keys([at, 0, SMOOTH], [at + 22, 100, SMOOTH], [at + 50, 0]),
  });

/** The wallet hovers in its light, with coins around it. */
export const welcome = createDocument({
  name: 'welcome',
  size: [1125, 788],
  rate: 30,
  frames: [0, END],
  assets: [
    pictureAsset('light', 'welcome_scene', 'light.webp', [789, 789]),
    pictureAsset('wallet', 'welcome_scene', 'wallet.webp', [660, 660]),
    pictureAsset('coin', 'welcome_scene', 'coin.webp', [270, 270]),
  ],
  layers: [
    glint([810, 190], 34, 0),
    glint([300, 400], 24, 35),
    glint([400, 110], 20, 70),
    glint([770, 680], 26, 98),
    coin([205, 560], 72, 40, -8, 65),
    coin([945, 300], 58, -36, 18, 85),
    picture('wallet', {
      anchor: [330, 330],
      position: hover([562, 400], 26),
      rotation: keys([0, -2, SMOOTH], [END / 2, 1.5, SMOOTH], [END, -2]),
    }),
    coin([235, 205], 38, -28, -24, 80),
    coin([925, 610], 34, 30, 30, 60),
    picture('light', { anchor: [394, 394], position: [562, 394], rotation: keys([0, 0], [END, 24]) }),
  ],
});
