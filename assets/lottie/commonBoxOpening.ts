/*
 * Plays the opening of the box in one run: it trembles until `OPENS`, the lid flies off, the box
 * fades, and light covers the screen by `FILLED`, while the rays turn on until `LENGTH`. Layers
 * listed first lie on top, so sparks and light cover the box, and the black ground comes last. The
 * keys of `tremble` end near frame 80, which keeps them in order before the key at 84 that sets
 * the box upright.
 */
import { light, rays, raysPicture, sparks } from './burst';
import { SMOOTH, createDocument, guide, keys, solid, type Ease, type Key, type Point } from './builder';
import { SCREEN, box, boxPictures, lid } from './commonBox';
import { dustClouds } from './dustClouds';

/** Whoever waits longer for what is in the box sees its light move on. */
const LENGTH = 600;
/** When the lid flies off. */
const OPENS = 84;
/** When nothing but light is left. */
const FILLED = 200;
/**
 * The glow behind the box sits here. The guide stands 195 lower, at 1045, and is anchored at the
 * lower edge of the box, so squashing leaves that edge in place.
 */
const MIDDLE: Point = [375, 850];
const MOUTH: Point = [375, 790];

const LEAP: Ease = [0.15, 0.6, 0.5, 1];
/**
 * Starts from rest and arrives still fast. It takes the big light from 34 to 480 %, a radius of
 * 442 to 6240, while the farthest corner is only about 914 from `MOUTH`.
 */
const GROW: Ease = [0.5, 0, 0.8, 0.7];

/** It trembles, faster and wider, until it can't hold any more. */
const tremble = Array.from({ length: 13 }, (_, index): Key<number> => [
  14 + 70 * (index / 13) ** 0.8,
  (index % 2 ? 1 : -1) * (1 + index * 0.55),
  SMOOTH,
]);

/**
 * The ids are those in `boxPictures`.
 */
const clouds = dustClouds('image_2', 'image_3', 60);

/** The gift box trembles and bursts open, and its light fills the screen. */
export const commonBoxOpening = createDocument({
  name: 'common_box_opening',
  size: SCREEN,
  rate: 60,
  frames: [0, LENGTH],
  assets: [...boxPictures, raysPicture('common_box')],
  layers: [
    ...sparks({ count: 46, middle: MOUTH, start: OPENS, end: 420, reach: [520, 900] }),
    ...rays(
      {
        position: MOUTH,
        scale: keys([OPENS, 30, LEAP], [OPENS + 40, 330], [LENGTH, 360]),
        opacity: keys([OPENS, 0], [OPENS + 14, 100], [FILLED, 70], [LENGTH, 100]),
      },
      [OPENS, LENGTH],
    ),
    light(1300, ['#FFFFFF', '#FFF0FA', '#FFB8E4'], {
      from: OPENS,
      position: MOUTH,
      scale: keys([OPENS, 8, LEAP], [OPENS + 20, 34, GROW], [FILLED, 480]),
      opacity: keys([OPENS, 0], [OPENS + 6, 90], [FILLED, 100]),
    }),
    guide({
      name: 'box',
      anchor: [0, 345],
      position: [MIDDLE[0], MIDDLE[1] + 195],
      rotation: keys([0, 0, SMOOTH], ...tremble, [OPENS, 0]),
      scale: keys(
        [0, [92, 92], SMOOTH],
        [12, [98, 85], SMOOTH],
        [26, [91, 94], SMOOTH],
        [70, [97, 88], SMOOTH],
        [OPENS - 4, [103, 78], LEAP],
        [OPENS + 8, [84, 106], SMOOTH],
        [OPENS + 24, [94, 90], SMOOTH],
        [OPENS + 36, [92, 92]],
      ),
    }),
    {
      ...lid,
      position: keys([OPENS - 2, [0, 16.092], LEAP], [OPENS + 46, [150, -1250]]),
      rotation: keys([OPENS - 2, 0, LEAP], [OPENS + 46, 140]),
    },
    { ...box, opacity: keys([OPENS + 20, 100, SMOOTH], [OPENS + 60, 0]) },
    light(420, ['#FFFFFF', '#FF8AD0', '#8A1FE0'], {
      position: MIDDLE,
      scale: keys([0, 60, SMOOTH], [OPENS, 120, LEAP], [OPENS + 30, 260]),
      opacity: keys([0, 0, SMOOTH], [OPENS, 85]),
    }),
    clouds.still,
    clouds.swaying,
    clouds.drifting,
    clouds.turning,
    solid('#000000', SCREEN),
  ],
});
